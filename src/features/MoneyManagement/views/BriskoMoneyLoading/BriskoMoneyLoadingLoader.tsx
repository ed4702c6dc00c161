import type { ViewError } from "@/components/LoadAndError";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useOnMount } from "@/tessaline";
import { useMoneyManagementContext } from "../../context";
import { BriskoMoneyLoading } from "./BriskoMoneyLoading";

/** Shown until the status of the account is known. The screen for that status then replaces it. */
export function BriskoMoneyLoadingLoader() {
	const { refetchMoneyAccount, loadingMoneyAccount, error } = useMoneyManagementContext();
	const refetch = () => refetchMoneyAccount().catch(() => undefined);
	// Unless a request is already running.
	useOnMount(() => {
		if (!loadingMoneyAccount) void refetch();
	});
	useRefetchOnConnection(refetch);
	return (
		<BriskoMoneyLoading
			loading={loadingMoneyAccount || !error}
			error={error as ViewError}
			onRetry={refetch}
		/>
	);
}
