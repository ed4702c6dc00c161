import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { COLLECT_SIGNATURE_ROUTE, navigationRef, SIGNATURE_INPUT_ROUTE } from "@/navigation/routes";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { showToast } from "@/tessaline";
import { messages } from "./messages";

/** Screens with "Confirm" at their lower edge, where a toast would cover it. */
const signatureRoutes: (string | undefined)[] = [COLLECT_SIGNATURE_ROUTE, SIGNATURE_INPUT_ROUTE];

/** Updates the screens when a queued form was sent, and tells the user once all of them were. */
export function useReportSentForms(): void {
	const client = useApolloClient();
	const { formatMessage } = useIntl();
	const { arrivals } = useFormSubmissionQueue();
	useEffect(() => {
		const refetchVisit = (visitId: string) =>
			client.refetchQueries({
				include: "active",
				onQueryUpdated({ queryName, variables }) {
					// Home counts the forms that a visit lacks.
					if (queryName === "HomeSchedule") return true;
					return queryName === "Visit" && variables.visitId === visitId;
				},
			});
		const subscription = arrivals.subscribe(({ visitId, isLast }) => {
			refetchVisit(visitId);
			if (!isLast) return;
			const currentRoute = navigationRef.getCurrentRoute()?.name;
			showToast({
				message: formatMessage(messages.jobFormSynced),
				bottomTabsVisible: true,
				position: signatureRoutes.includes(currentRoute) ? "top" : "bottom",
			});
		});
		return () => subscription.unsubscribe();
	}, [arrivals, client, formatMessage]);
}
