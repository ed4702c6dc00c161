import { useIntl } from "react-intl";
import { View } from "react-native";
import { AiAssistantConversationIntent } from "@/graphql/enums";
import { useOpenSupportConversations } from "@/hooks/useOpenSupportConversations";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useAuthorize } from "@/providers/Authorization";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useUserContext } from "@/providers/User";
import {
	ActionItem,
	ActionItemContainer,
	ActivityIndicator,
	buildThemedStyles,
	showToast,
	Text,
	Typography,
} from "@/tessaline";
import { recordError } from "@/utils/logging";
import { supportChat } from "@/utils/supportChat";
import { withTimeout } from "@/utils/withTimeout";
import { messages } from "./messages";

/** The user needs help, and shouldn't wait longer to reach somebody. */
const CONVERSATIONS_TIMEOUT_MS = 10_000;

/** For some users the assistant comes first, and people only after it has handed over. */
function useAsksAssistantFirst(): boolean {
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const { admin } = useUserContext().user;
	const checkFlags = (): boolean => {
		// Each checked flag is recorded, so those that can't change the result aren't checked.
		if (admin && flagEnabled(FLAGS.BriskoTandrelSupportBot)) return true;
		if (flagEnabled(FLAGS.BriskoTandrelNonAdminSupportBot)) return true;
		return flagEnabled(FLAGS.BriskoAiMobileNonAdmin);
	};
	const isAssistantOn = checkFlags();
	return isAssistantOn && can("viewBriskoAssistant") && !can("viewMobilePOSPilot");
}

export function SupportChatActionItem() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const asksAssistantFirst = useAsksAssistantFirst();
	const { intercomConversationIds, loading } = useOpenSupportConversations();
	const { canUseVoiceAI } = useVoiceAIEligibility();
	const { setActiveState } = useBriskoAIView();

	const openChat = async () => {
		if (!asksAssistantFirst) return supportChat.showHome();
		// Support must stay reachable when the service is down.
		const conversationIds = await withTimeout(
			intercomConversationIds(),
			CONVERSATIONS_TIMEOUT_MS,
		).catch(() => undefined);
		if (!conversationIds) return supportChat.showHome();
		if (conversationIds.length > 1) return supportChat.showMessages();
		const [conversationId] = conversationIds;
		if (conversationId) return supportChat.showConversation(conversationId);
		setActiveState({
			active: true,
			modalityUpdate: { modality: canUseVoiceAI ? "VOICE" : "TEXT" },
			intent: AiAssistantConversationIntent.PRODUCT_SUPPORT,
		});
	};
	const onPress = () =>
		void openChat().catch((error) => {
			recordError(error);
			showToast({ message: formatMessage(messages.supportChatFailed), bottomTabsVisible: true });
		});

	const title = formatMessage(messages.supportChatTitle);
	const description = (
		<Text level="textSupporting">{formatMessage(messages.supportChatMessage)}</Text>
	);
	if (!loading)
		return (
			<ActionItem title={title} actionIcon="link" onPress={onPress}>
				{description}
			</ActionItem>
		);
	return (
		<ActionItemContainer title={title}>
			<View style={styles.content}>
				<View style={styles.title}>
					<Typography
						color="heading"
						fontWeight="bold"
						lineHeight="base"
						accessibilityRole="header"
					>
						{title}
					</Typography>
				</View>
				{description}
			</View>
			<ActivityIndicator />
		</ActionItemContainer>
	);
}

/** Positions the texts as in a pressable row, so that nothing moves when the row can be pressed again. */
const useStyles = buildThemedStyles((tokens) => ({
	content: { flex: 1, paddingTop: tokens["space-smallest"] },
	title: { paddingBottom: tokens["space-smaller"] },
}));
