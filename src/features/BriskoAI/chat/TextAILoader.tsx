import { useMemo } from "react";
import { useIntl } from "react-intl";
import { ErrorBanner, Loading } from "@/components/LoadAndError";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner, PressableRow } from "@/tessaline";
import type { useConversationHistory } from "../layer/useConversationHistory";
import { messages } from "../messages";
import { ChatFrame } from "./ChatFrame";
import { ConnectionErrorBanner, TextAI } from "./TextAI";
import { transformHistoryForText } from "./transformHistoryForText";

/** The text chat, shown once the earlier messages have loaded. */
export function TextAILoader({
	data,
	error,
	loading,
	refetch,
	isForSupport,
}: ReturnType<typeof useConversationHistory> & { isForSupport: boolean }) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const conversation = data?.aiAssistantUnifiedConversationHistory;
	const history = useMemo(
		() => transformHistoryForText(conversation?.messages ?? []),
		[conversation],
	);
	const refetchHistory = () => void refetch().catch(() => undefined);
	return (
		<ChatFrame>
			{conversation?.conversationId ? (
				<>
					<ConnectionErrorBanner />
					<TextAI
						key={conversation.conversationId}
						conversationId={conversation.conversationId}
						conversationHistory={history}
						isForSupport={isForSupport}
						fetchHistory={refetch}
					/>
				</>
			) : loading ? (
				<Loading />
			) : !isOnline ? (
				<ErrorBanner error={error} onRetry={refetch} />
			) : (
				<PressableRow onPress={refetchHistory}>
					<Banner type="error" text={formatMessage(messages.errorConnectingText)} />
				</PressableRow>
			)}
		</ChatFrame>
	);
}
