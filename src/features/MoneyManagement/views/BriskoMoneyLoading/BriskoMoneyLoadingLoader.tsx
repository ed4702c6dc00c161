import { useEffect } from "react";
import type { ViewError } from "@/components/LoadAndError";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useMoneyManagementContext } from "../../context";
import { BriskoMoneyLoading } from "./BriskoMoneyLoading";

/** Stands until it is known which screen fits the business's account; that screen then takes its place. */
export function BriskoMoneyLoadingLoader() {
	const { refetchMoneyAccount, loadingMoneyAccount, error } = useMoneyManagementContext();
	const refetch = () => refetchMoneyAccount().catch(() => undefined);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, when nobody has asked yet
	useEffect(() => {
		if (!loadingMoneyAccount) void refetch();
	}, []);
	useRefetchOnConnection(refetch);
	return (
		<BriskoMoneyLoading
			loading={loadingMoneyAccount || !error}
			error={error as ViewError}
			onRetry={refetch}
		/>
	);
}
