import { type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { type RefObject, useEffect, useState } from "react";
import type { ScrollViewInstance, ViewInstance } from "react-native";
import type { JobStatusTypeEnum } from "@/graphql/enums";
import { JobViewTabScreenName } from "@/navigation/routes";
import { CLICKED_GO_TO_VISITS_BUTTON, recordEvent } from "@/utils/analytics";

interface JobScreen {
	visitCardRef: RefObject<ViewInstance | null>;
	scrollViewRef: RefObject<ScrollViewInstance | null>;
	contentRef: RefObject<ViewInstance | null>;
	activeTab: JobViewTabScreenName;
}

/** How long the animation between two tabs takes. */
const TAB_ANIMATION_MS = 350;

/** Scrolls the job's screen to its visits, and changes the tab first if needed. */
export function useGoToVisitsCard({
	visitCardRef,
	scrollViewRef,
	contentRef,
	activeTab,
}: JobScreen) {
	const navigation = useNavigation<NavigationProp<ParamListBase>>();
	const [isWaitingForTab, setIsWaitingForTab] = useState(false);

	const scrollToVisitsCard = () => {
		const content = contentRef.current;
		if (!content) return;
		visitCardRef.current?.measureLayout(content, (_left, top) =>
			scrollViewRef.current?.scrollTo({ y: top, animated: true }),
		);
	};

	// biome-ignore lint/correctness/useExhaustiveDependencies: the references never change
	useEffect(() => {
		if (!isWaitingForTab || activeTab !== JobViewTabScreenName.JobTab) return;
		const timer = setTimeout(() => {
			setIsWaitingForTab(false);
			scrollToVisitsCard();
		}, TAB_ANIMATION_MS);
		return () => clearTimeout(timer);
	}, [isWaitingForTab, activeTab]);

	const handleGoToVisitsCard = (jobStatus: JobStatusTypeEnum) => {
		recordEvent({
			name: CLICKED_GO_TO_VISITS_BUTTON,
			customAttributes: { jobStatus },
			sendToAmplitude: true,
		});
		if (activeTab !== JobViewTabScreenName.NotesTab) {
			scrollToVisitsCard();
			return;
		}
		setIsWaitingForTab(true);
		navigation.setParams({ screen: JobViewTabScreenName.JobTab });
	};
	return { handleGoToVisitsCard };
}
