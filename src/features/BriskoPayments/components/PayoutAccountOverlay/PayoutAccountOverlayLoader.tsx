import type { RefObject } from "react";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import type { RouteName } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import { useBriskoPaymentsManagedAccountQuery } from "../../hooks/useBriskoPaymentsManagedAccountQuery";
import { PayoutAccountOverlay } from "./PayoutAccountOverlay";

interface Props {
	/** Opens the sheet. */
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	/** The screen that contains the sheet. */
	returnToScreen: RouteName;
}

export function PayoutAccountOverlayLoader(props: Props) {
	const { data, loading, error, refetch } = useBriskoPaymentsManagedAccountQuery();
	useRefetchOnFocus({ refetch, hasResult: !loading && Boolean(data || error) });
	return (
		<PayoutAccountOverlay {...props} managedAccountData={data?.briskoPaymentsManagedAccount} />
	);
}
