import { type ComponentProps, type ReactNode, useContext } from "react";
import { InScrollViewContext, Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { useVoiceAITabNavAnimationEnabled } from "@/hooks/useVoiceAITabNavAnimationEnabled";

interface RecordTab<Name extends string> {
	name: Name;
	title: string;
	/** For screen readers, if it differs from the title. */
	accessibilityLabel?: string;
	content: ReactNode;
}

interface RecordTabsProps<Name extends string> extends Pick<ComponentProps<typeof Tab>, "accent"> {
	tabs: readonly (RecordTab<Name> | false)[];
	/** The tab to open first. It is ignored if the user doesn't have it, since a link may name any tab. */
	screen: Name | undefined;
	onOpen?: (name: Name) => void;
}

/** The tabs of a record. Inside a `RecordView` they scroll with the whole screen; otherwise each scrolls by itself. */
export function RecordTabs<Name extends string>({
	tabs,
	screen,
	onOpen,
	accent,
}: RecordTabsProps<Name>) {
	const isInScrollView = useContext(InScrollViewContext);
	const animationEnabled = useVoiceAITabNavAnimationEnabled();
	const visibleTabs = tabs.filter((tab) => tab !== false);
	const firstTab = visibleTabs.find(({ name }) => name === screen) ?? visibleTabs[0];
	return (
		<Tab
			isInScrollView={isInScrollView}
			accent={accent}
			initialRouteName={firstTab?.name}
			setTabIndex={(index) => {
				const openTab = visibleTabs[index];
				if (openTab) onOpen?.(openTab.name);
			}}
		>
			{visibleTabs.map(({ name, title, accessibilityLabel, content }) => (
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
