import { useMemo } from "react";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { QUOTE_INTRODUCTION_ROUTE } from "@/navigation/routes";
import { useHasQuoteSignature } from "../hooks/useQuoteQuery";
import {
	QUOTE_INTRODUCTION_CREATE,
	QUOTE_INTRODUCTION_DELETE,
	QUOTE_INTRODUCTION_EDIT,
} from "./mutations";
import {
	getIntroductionContent,
	type IntroductionSectionContent,
	introductionHasContent,
	type QuoteWithSections,
} from "./sectionContent";
import { useIsSectionVisible } from "./useIsSectionVisible";
import { useSectionMutations } from "./useSectionMutations";

/** The introduction of a saved quote, and its editor. */
export function useQuoteIntroduction(quote: QuoteWithSections) {
	const { id: quoteId, layoutSections } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const introductionSection = layoutSections?.introductionSection ?? null;
	const introductionContent = useMemo(
		() => getIntroductionContent({ introductionSection }),
		[introductionSection],
	);
	const showIntroductionSection = useIsSectionVisible(introductionHasContent(introductionContent), [
		"wip",
		"on",
	]);
	const { saveSection, deleteSection, fetchSections } = useSectionMutations(quoteId, {
		createMutation: QUOTE_INTRODUCTION_CREATE,
		editMutation: QUOTE_INTRODUCTION_EDIT,
		deleteMutation: QUOTE_INTRODUCTION_DELETE,
	});

	const saveIntroduction = (changes: Partial<IntroductionSectionContent>) =>
		saveSection((sections) => {
			const { title, body, image } = { ...getIntroductionContent(sections), ...changes };
			return {
				isStored: Boolean(sections?.introductionSection?.id),
				input: { title, body, ...(image.id && { imageSignedId: image.id }) },
			};
		});

	const { navigateToIntroductionEdit } = useScreensWithCurrentData({
		navigateToIntroductionEdit: () =>
			screenTarget(QUOTE_INTRODUCTION_ROUTE, {
				record: quoteId,
				content: introductionContent,
				async fetchText() {
					const sections = await fetchSections();
					return getIntroductionContent(sections).body;
				},
				onSave: (_content, changes = {}) => saveIntroduction(changes),
				onDelete: deleteSection,
				hasQuoteSignature,
			}),
	});
	return { introductionContent, showIntroductionSection, navigateToIntroductionEdit };
}
