import { useNavigation } from "@react-navigation/native";
import { type ComponentType, isValidElement, type ReactElement, useLayoutEffect } from "react";
import { useBuildHeaderOptions } from "./useBuildHeaderOptions";

type Slot = ReactElement | ComponentType;

export interface NavigationHeaderProps {
	title?: string;
	/** Stands at the left in place of the back button. */
	leading?: Slot;
	/** Stands at the right. */
	action?: Slot;
	withoutBackButton?: boolean;
}

const draw = (slot: Slot) => {
	if (isValidElement(slot)) return slot;
	const Component = slot as ComponentType;
	return <Component />;
};

/** Draws nothing where it stands: it sets the header of the screen that contains it. */
export function NavigationHeader({
	title = "",
	leading,
	action,
	withoutBackButton,
}: NavigationHeaderProps) {
	const navigation = useNavigation();
	const options = useBuildHeaderOptions({ withoutBackButton });
	useLayoutEffect(() => {
		navigation.setOptions({
			...options,
			title,
			...(leading && { headerLeft: () => draw(leading) }),
			headerRight: () => action && draw(action),
		});
	});
	return null;
}
