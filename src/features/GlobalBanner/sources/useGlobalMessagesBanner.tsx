import { useEffect, useRef } from "react";
import { followLink } from "@/navigation/routes";
import {
	type BannerData,
	GLOBAL_MESSAGE_ID_ALLOW_LIST,
	useGlobalBannerActions,
} from "@/providers/GlobalBanner";
import { Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { type GlobalMessage, useGlobalMessagesContext } from "../GlobalMessagesProvider";

const severities: Partial<Record<GlobalMessage["type"], BannerData["severity"]>> = {
	WARNING: "warning",
	ERROR: "error",
};

function Content({ message, postMessageLink }: GlobalMessage) {
	const { message: linkIntroduction, url, urlLabel } = postMessageLink ?? {};
	const text = [message, linkIntroduction].filter(Boolean).join(" ");
	return (
		<Text level="textSupporting" selectable={false}>
			{`${text} `}
			{url && urlLabel ? (
				<Link onPress={() => void openExternalUrl({ url })}>
					<Text
						level="textSupporting"
						variation="interactiveSubtle"
						underline="solid"
						testID="postMessageLink"
					>
						{urlLabel}
					</Text>
				</Link>
			) : null}
		</Text>
	);
}

export function globalMessageToBannerData(
	message: GlobalMessage,
	dismiss: (id: string) => Promise<void>,
): BannerData {
	const { id, type, dismissable, action } = message;
	const { label, deepLink } = action ?? {};
	return {
		id,
		category: "globalMessage",
		severity: severities[type] ?? "notice",
		content: <Content {...message} />,
		dismissable,
		onDismiss: () => void dismiss(id),
		action: label && deepLink ? { label, onPress: () => followLink(deepLink) } : undefined,
	};
}

/** The service's messages to everybody in the business. */
export function useGlobalMessagesBanner(): void {
	const { globalMessages, dismissGlobalMessage } = useGlobalMessagesContext();
	const { addBannerData, removeBannerData } = useGlobalBannerActions();
	const visibleIdsRef = useRef<string[]>([]);
	useEffect(() => {
		const bannerMessages = globalMessages.filter(({ id }) =>
			GLOBAL_MESSAGE_ID_ALLOW_LIST.includes(id),
		);
		const newIds = bannerMessages.map(({ id }) => id);
		const outdatedIds = visibleIdsRef.current.filter((id) => !newIds.includes(id));
		for (const id of outdatedIds) removeBannerData(id);
		for (const message of bannerMessages)
			addBannerData(globalMessageToBannerData(message, dismissGlobalMessage));
		visibleIdsRef.current = newIds;
	}, [globalMessages, dismissGlobalMessage, addBannerData, removeBannerData]);
}
