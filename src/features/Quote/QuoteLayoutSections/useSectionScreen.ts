import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useMemo } from "react";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { navigateBack, type ParamsOf } from "@/navigation/routes";

type SectionRoute = "QuoteIntroduction" | "QuoteReviews";

/**
 * The header and the parameters of a section's editor. What is to be edited, and how it is saved, comes from
 * the screen below: an address typed by hand has neither, and leads back.
 */
export function useSectionScreen<Name extends SectionRoute>(
	titleFor: (content: ParamsOf<Name>["content"] | undefined) => string,
): ParamsOf<Name> | undefined {
	const navigation = useNavigation();
	const params = useRoute().params as Partial<ParamsOf<Name>> | undefined;
	const title = titleFor(params?.content);
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	const isComplete = Boolean(params?.content && params.onSave);
	useEffect(() => {
		if (!isComplete) navigateBack();
	}, [isComplete]);
	return isComplete ? (params as ParamsOf<Name>) : undefined;
}
