import { useEffect } from "react";
import type { ParamsOf } from "@/navigation/routes";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { ExistingClientSuccess } from "./ExistingClientSuccess";
import { NewClientSuccess } from "./NewClientSuccess";

export interface SuccessProps {
	paymentAmount: number;
	clientId: string;
	invoiceId: string;
	/** Set if the payment was made before the current sale was begun. */
	earlierPaymentFor?: ParamsOf<"PaymentOutcome">["earlierPaymentFor"];
	onDone: () => void;
}

interface Props extends SuccessProps {
	/** The client was created with the sale and has no name yet. Others keep theirs. */
	isClientNew: boolean;
}

/** The payment succeeded. What remains is the receipt. */
export function PaymentSuccessView({ isClientNew, ...props }: Props) {
	useEffect(() => trackPosEvent(PosEvent.ViewedPaymentSuccess), []);
	return isClientNew ? <NewClientSuccess {...props} /> : <ExistingClientSuccess {...props} />;
}
