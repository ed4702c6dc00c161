import type { RefObject } from "react";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import type { RouteName } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import { useBriskoPaymentsManagedAccountQuery } from "../../hooks/useBriskoPaymentsManagedAccountQuery";
import { PayoutAccountOverlay } from "./PayoutAccountOverlay";

interface Props {
	/** Opens it. */
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	/** The screen that holds it. */
	returnToScreen: RouteName;
}

export function PayoutAccountOverlayLoader(props: Props) {
	const { data, loading, error, refetch } = useBriskoPaymentsManagedAccountQuery();
	useRefetchOnFocus({ refetch, hasResult: !loading && Boolean(data || error) });
	return (
		<PayoutAccountOverlay {...props} managedAccountData={data?.briskoPaymentsManagedAccount} />
	);
}
