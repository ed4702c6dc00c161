import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Loading } from "@/components/LoadAndError";
import { navigateBack } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import { ErrorOverlay } from "../../components/ErrorStatus";
import { MoneyWebView } from "../../components/MoneyWebView";
import { messages } from "./messages";

interface TransactionReceiptProps {
	stripeReceipt: string | undefined;
	loading: boolean;
	refetch: () => Promise<unknown>;
}

export function TransactionReceipt({ stripeReceipt, loading, refetch }: TransactionReceiptProps) {
	const { formatMessage } = useIntl();
	const errorOverlayRef = useRef<ContentOverlayHandle>(null);
	const isMissing = !stripeReceipt && !loading;
	/** From then on, the button of the error's sheet shows that something loads. */
	const [hasBeenMissing, setHasBeenMissing] = useState(false);
	useEffect(() => {
		if (!isMissing) return;
		setHasBeenMissing(true);
		errorOverlayRef.current?.open();
	}, [isMissing]);
	if (stripeReceipt) return <MoneyWebView url={stripeReceipt} />;
	return (
		<>
			{loading && !hasBeenMissing ? <Loading /> : null}
			<ErrorOverlay
				ref={errorOverlayRef}
				title={formatMessage(messages.receiptError)}
				message={formatMessage(messages.tryAgain)}
				onActionPress={() => void refetch().catch(() => undefined)}
				loading={loading}
				onClose={navigateBack}
			/>
		</>
	);
}
