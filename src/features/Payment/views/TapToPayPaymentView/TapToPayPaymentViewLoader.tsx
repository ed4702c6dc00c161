import { useMutation } from "@apollo/client/react";
import { useEffect, useMemo, useState } from "react";
import { navigateBack, useParams } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { CARD_READER_LOCATION_MUTATION } from "../../cardReader/documents";
import { createOptimizedTapToPayReaderState } from "../../cardReader/paymentReaderState";
import { useTapToPayTelemetries } from "../../hooks/useTapToPayTelemetries";
import { CardReaderPaymentView } from "../CardReaderPaymentView/CardReaderPaymentView";

/** Takes a card with the phone itself, from where it was made ready on the screen before. */
export function TapToPayPaymentViewLoader() {
	const { preloadedData, showTtpTosPermisssionError, shouldRequestTtpIosTos, ...params } =
		useParams("TapToPayPayment");
	const isAdmin = useUserContext().user?.admin ?? false;
	const isReady = preloadedData?.isReady === true;
	const [findLocation, { called, loading, data }] = useMutation(CARD_READER_LOCATION_MUTATION);
	useEffect(() => {
		// The result tells a failure.
		if (!isReady) findLocation().catch(() => undefined);
	}, [isReady, findLocation]);
	const locationId = preloadedData?.locationId ?? data?.cardReaderLocation?.locationId ?? undefined;

	// Only an admin can accept the terms for the business.
	const isStuck = shouldRequestTtpIosTos === true && !isAdmin;
	useEffect(() => {
		if (!isStuck) return;
		navigateBack();
		showTtpTosPermisssionError?.();
	}, [isStuck, showTtpTosPermisssionError]);

	const phone = useMemo(
		() => ({
			initialState: createOptimizedTapToPayReaderState(preloadedData),
			tapToPayConfig: preloadedData,
			tosAcceptancePermitted: shouldRequestTtpIosTos === true && isAdmin,
			hasAcceptedTtpIosTos: params.collectPaymentData.hasAcceptedTtpIosTos,
		}),
		[preloadedData, shouldRequestTtpIosTos, isAdmin, params.collectPaymentData],
	);
	const [step, setStep] = useState(phone.initialState.currentStep);
	useTapToPayTelemetries(params.modelId, params.paymentInfo.sessionId, step, preloadedData);
	if (isStuck) return null;
	return (
		<CardReaderPaymentView
			{...params}
			locationId={locationId}
			hasNoLocation={called && !loading && !locationId}
			onFindLocation={() => void findLocation().catch(() => undefined)}
			phone={phone}
			onStep={setStep}
		/>
	);
}
