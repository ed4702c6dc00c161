import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { CustomForm, useJobFormTracking } from "@/components/CustomForm";
import { ErrorBanner } from "@/components/LoadAndError";
import { EmailTypes } from "@/graphql/enums";
import { open, SEND_BY_EMAIL_ROUTE } from "@/navigation/routes";
import type { SavedSubmission, VisitOfForm } from "@/providers/FormSubmissionQueue";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { useOfflineTracking } from "@/providers/OfflineTracking";
import { ActivityIndicator, Button, useOnMount } from "@/tessaline";
import { messages } from "./messages";

interface JobFormViewProps {
	formSubmission: SavedSubmission | undefined;
	visit: VisitOfForm;
	loading: boolean;
	error: Error | undefined;
	refetch: () => Promise<unknown>;
}

/** A filled-in form as the client will read it, before it is sent. */
export function JobFormView({
	formSubmission,
	visit: { id, job, visitClient, visitProperty },
	loading,
	error,
	refetch,
}: JobFormViewProps) {
	const { formatMessage } = useIntl();
	const { recordEmail } = useJobFormTracking();
	const { trackOfflinePageVisit } = useOfflineTracking();
	const isOnline = useIsDeviceOnline();
	useOnMount(() => {
		if (!isOnline) trackOfflinePageVisit("job_form");
	});

	function openEmail(): void {
		if (!formSubmission) return;
		recordEmail(formSubmission);
		const { formAttachmentId } = formSubmission;
		if (!formAttachmentId || !visitClient) return;
		open(SEND_BY_EMAIL_ROUTE, {
			attachmentId: formAttachmentId,
			clientId: visitClient.id,
			propertyIds: visitProperty ? [visitProperty.id] : [],
			emailType: EmailTypes.JOB_FORM_SENT,
			workflowObjectId: job?.id ?? id,
			returnToId: id,
		});
	}
	return (
		<BottomBarLayout
			barElement={
				<Button label={formatMessage(messages.emailLabel)} icon="email" onPress={openEmail} />
			}
		>
			<ErrorBanner error={error} onRetry={refetch} />
			{loading && !formSubmission ? (
				<ActivityIndicator accessibilityLabel={formatMessage(messages.loadingA11yLabel)} />
			) : null}
			<ScrollView>
				<CustomForm submission={formSubmission} />
			</ScrollView>
		</BottomBarLayout>
	);
}
