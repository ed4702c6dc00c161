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
	/** Fetches the current instructions of a saved assessment. */
	fetchText?: () => Promise<string | null | undefined>;
	/** Rejects with a `FormSubmitError`. */
	onSave: (
		values: AssessmentFormValues,
		changes: Partial<AssessmentFormValues>,
		valuesBefore: Partial<AssessmentFormValues>,
	) => Promise<unknown>;
	/** Called instead of deleting it from the service. */
	onRemove?: () => Promise<unknown>;
}

/** The labels of the save button for a form with only one part. */
const partialFormLabels: Partial<Record<AssessmentFieldType, keyof typeof messages>> = {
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
	const formRef = useRef<FormHandle<AssessmentFormValues>>(null);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const sharedText = useSharedText({ form: formRef, name: "instructions", fetchText });
	const hasJobForms = useJobFormsEnabled();
	const deleteAction = useDeleteAction({ assessment, onRemove, formRef, setBannerErrors });
	const isDeleting = useDeletionState(assessment?.id) === "running";
	const partialFormLabel = fieldType && partialFormLabels[fieldType];
	const hasAllFields = !partialFormLabel;
	const initialValues = {
		...toFormValues(assessment, accountTimeZoneName),
		...(initialTeam && { assignedUsers: initialTeam }),
	};

	async function checkBeforeSave(): Promise<boolean> {
		setBannerErrors(undefined);
		if (isDeleting) return false;
		return sharedText.isReadyToSave();
	}

	return (
		<>
			<LoadAndError loading={isDeleting} />
			<Form<AssessmentFormValues>
				record={assessment?.id}
				formRef={formRef}
				initialValues={initialValues}
				bannerErrors={bannerErrors}
				saveButtonLabel={formatMessage(messages[partialFormLabel ?? "saveButtonLabel"])}
				showStickySaveButton
				secondaryActions={deleteAction && [deleteAction]}
				onBeforeSubmit={checkBeforeSave}
				onSubmit={onSave}
				onSubmitSuccess={navigateBack}
				errorTitle={formatMessage(messages.serverValidationError)}
			>
				{sharedText.conflictNotice}
				<View style={styles.fields}>
					{hasAllFields || fieldType === AssessmentFieldType.Instructions ? <Instructions /> : null}
					{hasAllFields || fieldType === AssessmentFieldType.Schedule ? (
						<Schedule
							title={hasAllFields ? formatMessage(messages.scheduleSectionTitle) : undefined}
						/>
					) : null}
					{hasAllFields ? <Team /> : null}
					{hasAllFields && hasJobForms ? <Forms /> : null}
				</View>
			</Form>
		</>
	);
}

const styles = StyleSheet.create({ fields: { gap: tokens["space-small"] } });
