import { useNavigation, useRoute } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import type { ParamsOf } from "@/navigation/routes";

/** The header of a section's editor, and what the screen below has handed it. */
export function useSectionScreen<Name extends "QuoteIntroduction" | "QuoteReviews">(
	titleFor: (content: ParamsOf<Name>["content"]) => string,
): ParamsOf<Name> {
	const navigation = useNavigation();
	const params = useRoute().params as ParamsOf<Name>;
	const title = titleFor(params.content);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	return params;
}
