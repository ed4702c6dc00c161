import { Fragment, startTransition, useEffect, useState } from "react";
import { View } from "react-native";
import { ContentSection } from "@/components/ContentSection";
import type {
	CustomFormFields,
	FormSectionFields,
	FormSubmission,
} from "@/providers/FormSubmissionQueue/questions";
import { Divider, type SpaceName } from "@/tessaline";
import { FormSection, type FormSectionSettings } from "./FormSection";
import { getSectionItems, processFormSections } from "./model/sections";

interface CustomFormProps extends FormSectionSettings {
	/** A form with its answers. It takes precedence over `form`. */
	submission?: FormSubmission | null;
	form?: CustomFormFields | null;
	dividers?: boolean;
	spacing?: SpaceName;
	filterEmptySections?: boolean;
}

/** How many questions are rendered at once; a screen shows fewer. */
const AT_ONCE = 20;

function countAtOnce(sections: readonly FormSectionFields[]): number {
	let questions = 0;
	const last = sections.findIndex((section) => {
		questions += getSectionItems(section).length;
		return questions >= AT_ONCE;
	});
	return last < 0 ? sections.length : last + 1;
}

/** Renders the first screen of a long form at once, and the other sections one by one. */
function useBitByBit(sections: FormSectionFields[]): FormSectionFields[] {
	const [drawn, setDrawn] = useState(0);
	const count = Math.max(drawn, countAtOnce(sections));
	const isWhole = count >= sections.length;
	useEffect(() => {
		if (!isWhole) startTransition(() => setDrawn(count + 1));
	}, [count, isWhole]);
	return sections.slice(0, count);
}

/** A questionnaire created by the business: to read, or to fill in inside a form. */
export function CustomForm({
	submission,
	form,
	dividers = false,
	spacing = "base",
	filterEmptySections = false,
	...settings
}: CustomFormProps) {
	const shown = submission?.form ?? form;
	const sections = useBitByBit(processFormSections(shown?.sections?.nodes, filterEmptySections));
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
