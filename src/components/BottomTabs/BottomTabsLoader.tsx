import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { type PropsWithChildren, useCallback, useLayoutEffect, useState } from "react";
import { Loading } from "@/components/LoadAndError";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";

const untitled = { title: "" };

/** For the first screen of a tab, if it renders slowly: the tab opens at once, and its content follows. */
export function BottomTabsLoader({ children }: PropsWithChildren) {
	const navigation = useNavigation();
	const options = useBuildHeaderOptions({ overrides: untitled, withoutBackButton: true });
	const [isLoading, setIsLoading] = useState(true);

	useLayoutEffect(() => {
		if (isLoading) navigation.setOptions(options);
	}, [navigation, options, isLoading]);

	useFocusEffect(
		useCallback(() => {
			// The first frame shows the spinner, the second one the pressed tab.
			let frame = requestAnimationFrame(() => {
				frame = requestAnimationFrame(() => setIsLoading(false));
			});
			return () => cancelAnimationFrame(frame);
		}, []),
	);
	return isLoading ? <Loading /> : children;
}
