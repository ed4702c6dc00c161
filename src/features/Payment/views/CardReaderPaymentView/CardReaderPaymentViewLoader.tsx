import { useMutation } from "@apollo/client/react";
import { useEffect } from "react";
import { useParams } from "@/navigation/routes";
import { CARD_READER_LOCATION_MUTATION } from "../../cardReader/documents";
import { CardReaderPaymentView } from "./CardReaderPaymentView";

/** Learns from the service where the reader stands; without that none can be connected. */
export function CardReaderPaymentViewLoader() {
	const params = useParams("CardReaderPayment");
	const [findLocation, { called, loading, data }] = useMutation(CARD_READER_LOCATION_MUTATION);
	useEffect(() => {
		// The result tells a failure.
		findLocation().catch(() => undefined);
	}, [findLocation]);
	const { locationId } = data?.cardReaderLocation ?? {};
	return (
		<CardReaderPaymentView
			{...params}
			locationId={locationId ?? undefined}
			hasNoLocation={called && !loading && !locationId}
			onFindLocation={() => void findLocation().catch(() => undefined)}
		/>
	);
}
