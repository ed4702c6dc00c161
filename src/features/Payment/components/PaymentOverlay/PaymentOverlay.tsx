import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { randomUUID } from "@/platform/uuid";
import type { ContentOverlayHandle } from "@/tessaline";
import type { PayableWorkObjectTypes } from "../../utils";
import { PaymentSheet } from "./PaymentSheet";

export interface PaymentOverlayProps {
	overlayRef: Ref<ContentOverlayHandle>;
	workObjectId: string;
	workObjectType: PayableWorkObjectTypes;
	/** Who pays. */
	clientId: string;
	/** Approves a quote without its deposit. It rejects with the reason when that isn't done. */
	onApprove?: () => Promise<unknown>;
}

/**
 * Takes a payment on an invoice, or a quote's deposit, over the screen that shows it. It costs nothing until
 * it is opened, and each opening begins anew.
 */
export function PaymentOverlay({ overlayRef, ...paidFor }: PaymentOverlayProps) {
	const [sessionId, setSessionId] = useState<string>();
	const sheet = useRef<ContentOverlayHandle>(null);
	useImperativeHandle(overlayRef, () => ({
		open: () => setSessionId((current) => current ?? randomUUID()),
		close: () => sheet.current?.close(),
	}));
	useLayoutEffect(() => {
		if (sessionId) sheet.current?.open();
	}, [sessionId]);
	return sessionId ? (
		<PaymentSheet
			{...paidFor}
			key={sessionId}
			sheet={sheet}
			sessionId={sessionId}
			onClose={() => setSessionId(undefined)}
		/>
	) : null;
}
