import { useQuery } from "@apollo/client/react";
import { type ReactElement, useRef } from "react";
import { ACCOUNT_PLAN_INFO_QUERY } from "@/graphql/documents/plan";
import type { ContentOverlayHandle } from "@/tessaline";
import { BPayAutoenableReminder } from "./BPayAutoenableReminder";
import {
	BPAY_AUTOENABLE,
	useAssignAndGetExperimentStatus,
} from "./useAssignAndGetExperimentStatus";
import { useBPayAutoenableReminderState } from "./useBPayAutoenableReminderState";

/**
 * For the "Send" of an invoice or a quote: `showReminderIfDue` opens a notice about online payments, once, if they were
 * enabled before the record was created. The screen renders `reminder`, which opens above everything else.
 */
export function usePaymentsReminder(createdAt: string | null | undefined): {
	reminder: ReactElement | null;
	showReminderIfDue: () => void;
} {
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const { isLoading, variationMembership } = useAssignAndGetExperimentStatus(BPAY_AUTOENABLE);
	const { shouldShowBPayAutoenableReminder, setUserSeenBPayAutoenableReminder } =
		useBPayAutoenableReminderState();
	const paymentsEnabledAt = variationMembership?.createdAt;
	const isReminderDue = Boolean(
		!isLoading && paymentsEnabledAt && createdAt && new Date(createdAt) > paymentsEnabledAt,
	);
	const { data } = useQuery(ACCOUNT_PLAN_INFO_QUERY, { skip: !isReminderDue });
	return {
		reminder: paymentsEnabledAt ? (
			<BPayAutoenableReminder
				ref={overlayRef}
				setUserSeenBPayAutoenableReminder={setUserSeenBPayAutoenableReminder}
				planCode={data?.accountPlanInfo?.planTier ?? undefined}
			/>
		) : null,
		showReminderIfDue() {
			if (isReminderDue && shouldShowBPayAutoenableReminder) overlayRef.current?.open();
		},
	};
}
