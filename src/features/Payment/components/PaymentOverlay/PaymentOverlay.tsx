import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import type { QuoteStatusTypeEnum } from "@/graphql/enums";
import { randomUUID } from "@/platform/uuid";
import type { ContentOverlayHandle } from "@/tessaline";
import type { PayableWorkObjectTypes } from "../../utils";
import { PaymentSheet } from "./PaymentSheet";

export interface PaymentOverlayProps {
	overlayRef: Ref<ContentOverlayHandle>;
	workObjectId: string;
	workObjectType: PayableWorkObjectTypes;
	/** The client who pays. */
	clientId: string;
	/** What the screen shows. Until the data has loaded, it decides whether a quote can be approved here. */
	quoteStatus?: QuoteStatusTypeEnum;
	/** Approves a quote without its deposit. Rejects with the reason if it fails. */
	onApprove?: () => Promise<unknown>;
}

/**
 * Takes a payment on an invoice, or a quote's deposit, over the screen that shows it. The content is mounted only
 * while open, so that each opening starts anew.
 */
export function PaymentOverlay({ overlayRef, ...workObject }: PaymentOverlayProps) {
	const [sessionId, setSessionId] = useState<string>();
	const sheetRef = useRef<ContentOverlayHandle>(null);
	useImperativeHandle(overlayRef, () => ({
		open: () => setSessionId((current) => current ?? randomUUID()),
		close: () => sheetRef.current?.close(),
	}));
	useLayoutEffect(() => {
		if (sessionId) sheetRef.current?.open();
	}, [sessionId]);
	if (!sessionId) return null;
	return (
		<PaymentSheet
			{...workObject}
			key={sessionId}
			sheetRef={sheetRef}
			sessionId={sessionId}
			onClose={() => setSessionId(undefined)}
		/>
	);
}
