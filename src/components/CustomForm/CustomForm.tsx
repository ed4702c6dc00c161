import { Fragment } from "react";
import { View } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import { Divider, type SpaceName } from "@/tessaline";
import { FormSection, type FormSectionSettings } from "./FormSection";
import { processFormSections } from "./model/sections";
import type { CustomFormFields, FormSubmission } from "./model/types";

interface CustomFormProps extends FormSectionSettings {
	/** A form with the answers given; it wins over `form`. */
	submission?: FormSubmission | null;
	form?: CustomFormFields | null;
	dividers?: boolean;
	spacing?: SpaceName;
	filterEmptySections?: boolean;
}

/** A questionnaire that the business has made: to read, or to fill in inside a form. */
export function CustomForm({
	submission,
	form,
	dividers = false,
	spacing = "base",
	filterEmptySections = false,
	...settings
}: CustomFormProps) {
	const shown = submission?.form ?? form;
	const sections = processFormSections(shown?.sections?.nodes, filterEmptySections);
	return (
		<ContentSection contentSpacing={spacing === "base" ? "small" : "none"}>
			{sections.map((section, at) => (
				<Fragment key={section.key}>
					<FormSection {...settings} section={section} />
					{dividers && at < sections.length - 1 ? (
						<View testID="CustomFormDivider">
							<Divider />
						</View>
					) : null}
				</Fragment>
			))}
		</ContentSection>
	);
}
