import { useParams } from "@/navigation/routes";
import { useReaderLocation } from "../../cardReader/useReaderLocation";
import { CardReaderPaymentView } from "./CardReaderPaymentView";

/** The reader is looked for as soon as it is known where it stands. */
export function CardReaderPaymentViewLoader() {
	return <CardReaderPaymentView {...useParams("CardReaderPayment")} {...useReaderLocation()} />;
}
