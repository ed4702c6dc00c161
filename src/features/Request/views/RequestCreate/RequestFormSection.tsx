import { memo } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { CustomForm, type CustomFormFields } from "@/components/CustomForm";
import { messages } from "./messages";

/** The business's own questions, if it has any. Memoized, since there may be hundreds. */
export const RequestFormSection = memo(function RequestFormSection({
	form,
}: {
	form: CustomFormFields | undefined;
}) {
	const { formatMessage } = useIntl();
	return form ? (
		<ContentSection
			title={formatMessage(messages.requestFormSectionTitle)}
			includeTopSpacing={false}
		>
			<CustomForm form={form} editMode="inline" requiresPCIValidation filterEmptySections />
		</ContentSection>
	) : null;
});
