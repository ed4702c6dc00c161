import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import type { TeamMember } from "@/components/AssignedTeamCard";
import { Form } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { useSharedText } from "@/components/SharedText";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useDeletionState } from "@/hooks/useDeleteRecord";
import { useJobFormsEnabled } from "@/hooks/useJobFormsEnabled";
import { navigateBack } from "@/navigation/routes";
import { type FormBannerErrors, type FormHandle, tokens } from "@/tessaline";
import {
	AssessmentFieldType,
	type AssessmentFormValues,
	type AssessmentValue,
	toFormValues,
} from "../../utils/assessment";
import { Forms, Instructions, Schedule, Team } from "./fields";
import { messages } from "./messages";
import { useDeleteAction } from "./useDeleteAction";

export interface AssessmentEditProps {
	assessment: AssessmentValue | undefined;
	/** The team of an assessment that nobody has planned yet. */
	initialTeam?: TeamMember[];
	fieldType?: AssessmentFieldType;
	/** Fetches the current instructions of a stored assessment. */
	fetchText?: () => Promise<string | null | undefined>;
	/** Rejects with a `FormSubmitError`. */
	onSave: (
		values: AssessmentFormValues,
		changes: Partial<AssessmentFormValues>,
		before: Partial<AssessmentFormValues>,
	) => Promise<unknown>;
	/** Called instead of deleting it from the service. */
	onRemove?: () => Promise<unknown>;
}

const labels: Partial<Record<AssessmentFieldType, keyof typeof messages>> = {
	[AssessmentFieldType.Instructions]: "saveInstructionsButtonLabel",
	[AssessmentFieldType.Schedule]: "saveScheduleButtonLabel",
};

export function AssessmentEdit({
	assessment,
	initialTeam,
	fieldType,
	fetchText,
	onSave,
	onRemove,
}: AssessmentEditProps) {
	const { formatMessage } = useIntl();
	const { accountTimeZoneName } = useAccountTimeInfo();
	const form = useRef<FormHandle<AssessmentFormValues>>(null);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const shared = useSharedText({ form, name: "instructions", fetchText });
	const hasForms = useJobFormsEnabled();
	const deletion = useDeleteAction({ assessment, onRemove, form, tell: setBannerErrors });
	const isDeleting = useDeletionState(assessment?.id) === "running";
	const isWhole = !fieldType || !labels[fieldType];
	const label = (fieldType && labels[fieldType]) ?? "saveButtonLabel";
	return (
		<>
			<LoadAndError loading={isDeleting} />
			<Form<AssessmentFormValues>
				record={assessment?.id}
				formRef={form}
				initialValues={{
					...toFormValues(assessment, accountTimeZoneName),
					...(initialTeam && { assignedUsers: initialTeam }),
				}}
				bannerErrors={bannerErrors}
				saveButtonLabel={formatMessage(messages[label])}
				showStickySaveButton
				secondaryActions={deletion && [deletion]}
				onBeforeSubmit={() => {
					setBannerErrors(undefined);
					return !isDeleting && shared.isReadyToSave();
				}}
				onSubmit={onSave}
				onSubmitSuccess={navigateBack}
				errorTitle={formatMessage(messages.serverValidationError)}
			>
				{shared.conflictNotice}
				<View style={styles.bands}>
					{isWhole || fieldType === AssessmentFieldType.Instructions ? <Instructions /> : null}
					{isWhole || fieldType === AssessmentFieldType.Schedule ? (
						<Schedule title={isWhole ? formatMessage(messages.scheduleSectionTitle) : undefined} />
					) : null}
					{isWhole ? <Team /> : null}
					{isWhole && hasForms ? <Forms /> : null}
				</View>
			</Form>
		</>
	);
}

const styles = StyleSheet.create({ bands: { gap: tokens["space-small"] } });
