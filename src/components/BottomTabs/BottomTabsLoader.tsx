import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { type PropsWithChildren, useCallback, useLayoutEffect, useState } from "react";
import { Loading } from "@/components/LoadAndError";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";

const untitled = { title: "" };

/** For a tab's first screen that takes long to draw: the tab opens at once, its content follows. */
export function BottomTabsLoader({ children }: PropsWithChildren) {
	const navigation = useNavigation();
	const options = useBuildHeaderOptions({ overrides: untitled, withoutBackButton: true });
	const [isLoading, setIsLoading] = useState(true);

	useLayoutEffect(() => {
		if (isLoading) navigation.setOptions(options);
	}, [navigation, options, isLoading]);

	useFocusEffect(
		useCallback(() => {
			// The first frame shows the spinner, the second the tab bar's answer to the press.
			let frame = requestAnimationFrame(() => {
				frame = requestAnimationFrame(() => setIsLoading(false));
			});
			return () => cancelAnimationFrame(frame);
		}, []),
	);
	return isLoading ? <Loading /> : children;
}
