import { memo } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { CustomForm, type CustomFormFields } from "@/components/CustomForm";
import { ErrorBanner, type ViewError } from "@/components/LoadAndError";
import { messages } from "./messages";

interface RequestFormSectionProps {
	/** None where the business asks nothing. */
	form: CustomFormFields | undefined;
	error: ViewError | undefined;
	onRetry: () => Promise<unknown>;
}

/** The business's own questions. With hundreds of them they aren't drawn again with the rest. */
export const RequestFormSection = memo(function RequestFormSection({
	form,
	error,
	onRetry,
}: RequestFormSectionProps) {
	const { formatMessage } = useIntl();
	if (!form && !error) return null;
	return (
		<ContentSection
			title={formatMessage(messages.requestFormSectionTitle)}
			includeTopSpacing={false}
		>
			{error && !form ? <ErrorBanner error={error} onRetry={onRetry} /> : null}
			{form ? (
				<CustomForm form={form} editMode="inline" requiresPCIValidation filterEmptySections />
			) : null}
		</ContentSection>
	);
});
