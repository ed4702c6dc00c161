import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo } from "react";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";

/** The header of a step. Its cross leaves the wizard. */
export function useIssueCardNavigationOptions(title: string): void {
	const navigation = useNavigation();
	const header = useBuildModalHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
}
