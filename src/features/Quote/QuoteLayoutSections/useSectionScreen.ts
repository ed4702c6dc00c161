import { useRoute } from "@react-navigation/native";
import { useModalTitle } from "@/components/NavigationHeader";
import type { ParamsOf } from "@/navigation/routes";

/** Sets the header of a section's editor, and returns the params of its screen. */
export function useSectionScreen<Name extends "QuoteIntroduction" | "QuoteReviews">(
	titleFor: (content: ParamsOf<Name>["content"]) => string,
): ParamsOf<Name> {
	const params = useRoute().params as ParamsOf<Name>;
	useModalTitle(titleFor(params.content));
	return params;
}
