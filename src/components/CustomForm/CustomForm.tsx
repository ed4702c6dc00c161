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
const INITIAL_QUESTION_COUNT = 20;

function countInitialSections(sections: readonly FormSectionFields[]): number {
	let questionCount = 0;
	let sectionCount = 0;
	for (const section of sections) {
		sectionCount += 1;
		questionCount += getSectionItems(section).length;
		if (questionCount >= INITIAL_QUESTION_COUNT) break;
	}
	return sectionCount;
}

/** Renders the first screen of a long form at once, and the other sections one by one. */
function useSectionsOneByOne(sections: FormSectionFields[]): FormSectionFields[] {
	const [renderedCount, setRenderedCount] = useState(0);
	const count = Math.max(renderedCount, countInitialSections(sections));
	const isComplete = count >= sections.length;
	useEffect(() => {
		if (!isComplete) startTransition(() => setRenderedCount(count + 1));
	}, [count, isComplete]);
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
	const displayedForm = submission?.form ?? form;
	const sections = useSectionsOneByOne(
		processFormSections(displayedForm?.sections?.nodes, filterEmptySections),
	);
	return (
		<ContentSection contentSpacing={spacing === "base" ? "small" : "none"}>
			{sections.map((section, index) => (
				<Fragment key={section.key}>
					<FormSection {...settings} section={section} />
					{dividers && index < sections.length - 1 ? (
						<View testID="CustomFormDivider">
							<Divider />
						</View>
					) : null}
				</Fragment>
			))}
		</ContentSection>
	);
}
