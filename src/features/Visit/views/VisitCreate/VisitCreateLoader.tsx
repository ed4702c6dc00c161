import { useQuery } from "@apollo/client/react";
import { useRef } from "react";
import { useIntl } from "react-intl";
import { dependencyOf, FormDependencies } from "@/components/Form";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { BillingStrategy } from "@/graphql/enums";
import { useNewAccountViewPageTracking } from "@/hooks/useNewAccountViewPageTracking";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import {
	navigateBack,
	navigateOnCurrentTab,
	useParams,
	VISIT_VIEW_ROUTE,
	VisitViewOrigin,
	VisitViewTabScreenName,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import type { FormHandle } from "@/tessaline";
import { VIEWED_VISIT_CREATE } from "@/utils/analytics";
import { recordError } from "@/utils/logging";
import { useVisitPermissions } from "../../hooks";
import { JOB_DETAILS_QUERY } from "./documents";
import { messages } from "./messages";
import { useSaveVisitOnce } from "./useSaveVisitOnce";
import { VisitCreate, type VisitCreateValues } from "./VisitCreate";

/** Adds a visit to a job. The form starts with the job's defaults for visits. */
export const VisitCreateLoader = needsParams(["jobId"], () => {
	const { formatMessage } = useIntl();
	const { jobId = "", origin } = useParams("VisitCreate");
	useModalTitle(formatMessage(messages.visitCreate));
	useNewAccountViewPageTracking({ name: VIEWED_VISIT_CREATE, trackSource: origin });
	const { canViewArrivalWindows } = useVisitPermissions();
	const { can } = useAuthorize();
	const { user } = useUserContext();
	const jobQuery = useQuery(JOB_DETAILS_QUERY, {
		variables: { jobId },
		fetchPolicy: "cache-and-network",
	});
	const job = jobQuery.data?.job;
	const isWaiting = useShouldKeepWaiting(jobQuery.loading && !job);
	const formRef = useRef<FormHandle<VisitCreateValues>>(null);
	const { saveVisit, isCheckingDraft } = useSaveVisitOnce(jobId, formRef);

	function showVisit(visit: { id: string } | undefined): void {
		if (!visit) {
			recordError(
				"Did not get new visit id after visit creation. Navigating back from VisitCreate.",
			);
			navigateBack();
			return;
		}
		navigateOnCurrentTab({
			name: VISIT_VIEW_ROUTE,
			params: {
				visitId: visit.id,
				screen: VisitViewTabScreenName.VisitTab,
				origin: VisitViewOrigin.NewVisit,
			},
		});
	}

	return (
		<FormDependencies value={[dependencyOf("jobDetails", jobQuery)]}>
			<VisitCreate
				handleCreate={saveVisit}
				onSubmitSuccess={showVisit}
				initialVisit={{
					title: job?.defaultVisitTitle ?? "",
					instructions: job?.instructions ?? "",
					assignments: user.id ? [{ id: user.id, name: user.name }] : [],
				}}
				hasOnePrice={can("viewPricing") && job?.billingType === BillingStrategy.FIXED_PRICE}
				arrivalWindow={job?.arrivalWindow}
				arrivalWindowsEnabled={canViewArrivalWindows}
				formRef={formRef}
				jobId={jobId}
				loading={isCheckingDraft || isWaiting}
			/>
		</FormDependencies>
	);
});
