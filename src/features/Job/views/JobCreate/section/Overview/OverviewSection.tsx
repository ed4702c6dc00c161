/*
 * Draws the first part of the job form. The title and instructions are rendered directly, while
 * the salesperson and custom fields are built in a callback that AfterFirstFrame calls.
 * Permissions, the job's custom fields and the jobFormsEnabled flag decide which of the further
 * cards appear. The job forms card has its own component, which reads the chosen forms and writes
 * them back to the shared form state.
 */
import { memo } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ContentSection } from "@/components/ContentSection";
import { CustomFieldFormField } from "@/components/CustomField";
import { CustomFormsCard } from "@/components/CustomFormsCard";
import { SalespersonField } from "@/features/Salesperson";
import { JOB_FORM_SELECT_ROUTE } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { Card, Content, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { type JobCreateFormState, useWatchJob } from "../../formState";
import { messages } from "./messages";

// Memoised, since there may be a thousand users to choose from.
const Salesperson = memo(SalespersonField);
/**
 * Its only prop is a constant, so a render of the section alone doesn't render these fields again.
 */
const CustomFields = memo(CustomFieldFormField);

interface OverviewSectionProps {
	jobFormsEnabled: boolean;
}

/** The job's title, instructions, salesperson and custom fields. */
export const OverviewSection = memo(function OverviewSection({
	jobFormsEnabled,
}: OverviewSectionProps) {
	const { formatMessage } = useIntl();
	const pciRule = usePciRule();
	const canViewSalesperson = useAuthorize().can("viewSalespersonAttribution");
	const [customFields] = useWatchJob({ name: ["customFields"] });
	// Salesperson gets this boolean rather than the array, so its memo still holds when a custom
	// field's value changes. The card is left out altogether if there are no custom fields and the
	// salesperson may not be seen.
	const hasCustomFields = customFields.length > 0;
	return (
		<ContentSection title={formatMessage(messages.overviewSection)} includeTopSpacing={false}>
			<Card>
				<Content childSpacing="small">
					<InputText
						name="jobTitle"
						placeholder={formatMessage(messages.jobTitlePlaceholder)}
						accessibilityLabel={formatMessage(messages.jobTitleInputA11yLabel)}
						testID={messages.jobTitlePlaceholder.id}
					/>
					<InputText
						name="instructions"
						placeholder={formatMessage(messages.instructionsPlaceholder)}
						accessibilityLabel={formatMessage(messages.instructionsInputA11yLabel)}
						validations={pciRule}
						multiline
						testID={messages.instructionsPlaceholder.id}
					/>
				</Content>
			</Card>
			{hasCustomFields || canViewSalesperson ? (
				<AfterFirstFrame>
					{() => (
						<Card>
							<Content childSpacing="small">
								{canViewSalesperson ? <Salesperson hasCustomFields={hasCustomFields} /> : null}
								{hasCustomFields ? <CustomFields createForm /> : null}
							</Content>
						</Card>
					)}
				</AfterFirstFrame>
			) : null}
			{jobFormsEnabled ? <JobForms /> : null}
		</ContentSection>
	);
});

/** The forms that the crew fills in on each visit. */
function JobForms() {
	const { formatMessage } = useIntl();
	const { setValue } = useFormContext<JobCreateFormState>();
	// Watched here and not in the section, so that choosing a form doesn't render the other fields
	// again.
	const [jobForms] = useWatchJob({ name: ["jobForms"] });
	// Handed to the selection route, which can thus write to this form from another screen. The
	// given list replaces the old one. Without shouldDirty, setValue wouldn't mark the field as
	// changed.
	const onSelect = (selectedForms: JobCreateFormState["jobForms"]) =>
		setValue("jobForms", selectedForms, { shouldDirty: true });
	return (
		<CustomFormsCard
			cardTitle={formatMessage(messages.addJobFormCard)}
			forms={jobForms}
			canEdit
			formSelectRouteName={JOB_FORM_SELECT_ROUTE}
			navigationParams={{ onSelect, selectedJobForms: jobForms }}
		/>
	);
}
