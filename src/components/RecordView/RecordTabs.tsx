import { type ComponentProps, type ReactNode, useContext } from "react";
import { InScrollViewContext, Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { useVoiceAITabNavAnimationEnabled } from "@/hooks/useVoiceAITabNavAnimationEnabled";

interface RecordTab<Name extends string> {
	name: Name;
	title: string;
	/** For screen readers, where it isn't the title. */
	accessibilityLabel?: string;
	content: ReactNode;
}

interface RecordTabsProps<Name extends string> extends Pick<ComponentProps<typeof Tab>, "accent"> {
	tabs: readonly (RecordTab<Name> | false)[];
	/** The tab to open on, if the person has it: a link may name one that he hasn't. */
	screen: Name | undefined;
	onOpen?: (name: Name) => void;
}

/** The tabs of a record. They scroll with the whole screen inside a `RecordView`, else each by itself. */
export function RecordTabs<Name extends string>({
	tabs,
	screen,
	onOpen,
	accent,
}: RecordTabsProps<Name>) {
	const animationEnabled = useVoiceAITabNavAnimationEnabled();
	const shown = tabs.filter((tab) => tab !== false);
	const first = shown.find(({ name }) => name === screen) ?? shown[0];
	return (
		<Tab
			isInScrollView={useContext(InScrollViewContext)}
			accent={accent}
			initialRouteName={first?.name}
			setTabIndex={(index) => shown[index] && onOpen?.(shown[index].name)}
		>
			{shown.map(({ name, title, accessibilityLabel, content }) => (
				<Tab.Screen
					key={name}
					name={name}
					options={{ title, tabBarAccessibilityLabel: accessibilityLabel, animationEnabled }}
				>
					{() => <TabScreenContainer>{content}</TabScreenContainer>}
				</Tab.Screen>
			))}
		</Tab>
	);
}
