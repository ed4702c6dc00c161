import { useCallback, useEffect, useRef } from "react";
import { storage, USUAL_READER_KEY } from "@/utils/storage";
import { type PaymentReaderState, CardReaderStep as Step } from "./paymentReaderState";

/** How long this phone's usual reader has time to report itself before another one is used. */
const USUAL_READER_TIMEOUT_MS = 3000;

/**
 * Returns a function that connects one of the readers nearby, given by their serial numbers. Colleagues may have readers
 * beside this one, and their clients would pay each other's bills. So the user is asked unless the reader is known.
 */
export function useReaderChoice(
	getState: () => PaymentReaderState,
	updateState: (changedState: Partial<PaymentReaderState>) => void,
	connectReader: (serialNumber: string) => void,
): (serialNumbers: readonly string[]) => void {
	const foundReadersRef = useRef<readonly string[]>([]);
	const timerRef = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timerRef.current), []);

	return useCallback(
		(serialNumbers) => {
			const { isPaymentMethodTapToPay, nearbyReaders } = getState();
			const usualReader = storage.readString(USUAL_READER_KEY);
			const ownReader = isPaymentMethodTapToPay
				? serialNumbers[0]
				: serialNumbers.find((serialNumber) => serialNumber === usualReader);
			if (ownReader) return connectReader(ownReader);
			if (nearbyReaders) return updateState({ nearbyReaders: serialNumbers });

			foundReadersRef.current = serialNumbers;
			timerRef.current ??= setTimeout(() => {
				timerRef.current = undefined;
				const { currentStep, isInErrorState } = getState();
				if (currentStep !== Step.DISCOVERING_READERS || isInErrorState) return;
				const [firstReader, secondReader] = foundReadersRef.current;
				if (secondReader) updateState({ nearbyReaders: foundReadersRef.current });
				else if (firstReader) connectReader(firstReader);
			}, USUAL_READER_TIMEOUT_MS);
		},
		[getState, updateState, connectReader],
	);
}
