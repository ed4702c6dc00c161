import type { RefObject } from "react";
import { useIntl } from "react-intl";
import {
	BottomSheet,
	type BottomSheetHandle,
	BottomSheetOption,
	type FormSubmitError,
} from "@/tessaline";
import { messages } from "./messages";

export interface TaxActions {
	taxRateId?: string | null;
	/** Rejects with a `FormSubmitError`. */
	onTaxRateRemove: (taxRateId: string) => Promise<unknown>;
	/** Opens the list of rates. */
	handleOnAddPress: () => void;
	/** Shows an error on the screen, since the sheet is closed when a removal fails. */
	setError?: (error: FormSubmitError | undefined) => void;
}

export function TaxEditBottomSheet({
	taxRateId,
	bottomSheetRef,
	onTaxRateRemove,
	handleOnAddPress,
	setError,
}: TaxActions & { bottomSheetRef: RefObject<BottomSheetHandle | null> }) {
	const { formatMessage } = useIntl();
	return (
		<BottomSheet ref={bottomSheetRef}>
			<BottomSheetOption
				text={formatMessage(messages.taxItemRemoveButton)}
				icon="remove"
				textTransform="none"
				onPress={() => {
					if (taxRateId) void onTaxRateRemove(taxRateId);
					bottomSheetRef.current?.close();
				}}
			/>
			<BottomSheetOption
				text={formatMessage(messages.taxItemReplaceButton)}
				icon="textBox"
				textTransform="none"
				onPress={() => {
					setError?.(undefined);
					handleOnAddPress();
					bottomSheetRef.current?.close();
				}}
			/>
		</BottomSheet>
	);
}
