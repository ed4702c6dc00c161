import { useParams } from "@/navigation/routes";
import { useReaderLocation } from "../../cardReader/useReaderLocation";
import { CardReaderPaymentView } from "./CardReaderPaymentView";

/** Starts the search for a reader as soon as the location is known. */
export function CardReaderPaymentViewLoader() {
	const params = useParams("CardReaderPayment");
	const readerLocation = useReaderLocation();
	return <CardReaderPaymentView {...params} {...readerLocation} />;
}
