/*
 * Asks the service whether to promote the desktop version and hands a no to dismissSetupTask. Once
 * the dismissal comes back as a prop, the query is skipped.
 */
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { CallToActionName, CTA_LOOKUP_QUERY } from "@/hooks/useCallToAction";
import { SetupTaskEnum } from "@/hooks/useTodoLocalStorage";
import { useLatest } from "@/utils/useLatest";

interface Props {
	dismissSetupTask: (task: SetupTaskEnum) => void;
	dismissedZUDesktop: boolean;
}

/** Whether to promote the desktop version; once the service says no, it isn't asked again. */
export function useDesktopPromotionCta({ dismissSetupTask, dismissedZUDesktop }: Props): boolean {
	const { data } = useQuery(CTA_LOOKUP_QUERY, {
		variables: { id: CallToActionName.BRISKO_ONLINE_PROMOTION },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: dismissedZUDesktop,
	});
	const shouldShow = data?.callToAction?.shouldShow;
	// Read through a ref, so the effect depends on the answer alone and not on the callback's
	// identity.
	const latestDismissRef = useLatest(dismissSetupTask);
	useEffect(() => {
		// Undefined means that there is no answer yet, so only an explicit false dismisses the
		// task.
		if (shouldShow === false) latestDismissRef.current(SetupTaskEnum.TRY_ZU_DESKTOP);
	}, [shouldShow]);
	return Boolean(shouldShow) && !dismissedZUDesktop;
}
