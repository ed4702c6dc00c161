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

/** How long a user who needs help waits to learn who answers. */
const PATIENCE = 10_000;

/** For some users the assistant comes first, and people only after it has handed over. */
function useAsksAssistantFirst(): boolean {
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const { admin } = useUserContext().user;
	const isMeant =
		(admin && flagEnabled(FLAGS.BriskoTandrelSupportBot)) ||
		flagEnabled(FLAGS.BriskoTandrelNonAdminSupportBot) ||
		flagEnabled(FLAGS.BriskoAiMobileNonAdmin);
	return can("viewBriskoAssistant") && isMeant && !can("viewMobilePOSPilot");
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
		const ids = await withTimeout(intercomConversationIds(), PATIENCE).catch(() => undefined);
		if (!ids) return supportChat.showHome();
		const [only, ...others] = ids;
		if (others.length) return supportChat.showMessages();
		if (only) return supportChat.showConversation(only);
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
	const text = <Text level="textSupporting">{formatMessage(messages.supportChatMessage)}</Text>;
	if (!loading)
		return (
			<ActionItem title={title} actionIcon="link" onPress={onPress}>
				{text}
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
				{text}
			</View>
			<ActivityIndicator />
		</ActionItemContainer>
	);
}

/** Positions the texts as in a pressable row: nothing moves when the answer comes. */
const useStyles = buildThemedStyles((tokens) => ({
	content: { flex: 1, paddingTop: tokens["space-smallest"] },
	title: { paddingBottom: tokens["space-smaller"] },
}));
