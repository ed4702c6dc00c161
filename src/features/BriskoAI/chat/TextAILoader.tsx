import { useMemo } from "react";
import { useIntl } from "react-intl";
import { ErrorBanner, Loading } from "@/components/LoadAndError";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { Banner, PressableRow } from "@/tessaline";
import type { useConversationHistory } from "../layer/useConversationHistory";
import { messages } from "../messages";
import { ChatFrame } from "./ChatFrame";
import { ConnectionErrorBanner } from "./ConnectionErrorBanner";
import { TextAI } from "./TextAI";
import { transformHistoryForText } from "./transformHistoryForText";

/** The text chat, shown once the earlier messages have loaded. */
export function TextAILoader({
	data,
	error,
	loading,
	refetch,
	isForSupport,
}: ReturnType<typeof useConversationHistory> & { isForSupport: boolean }) {
	const conversation = data?.aiAssistantUnifiedConversationHistory;
	const history = useMemo(
		() => transformHistoryForText(conversation?.messages ?? []),
		[conversation],
	);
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
			) : (
				<MissingHistory error={error} loading={loading} refetch={refetch} />
			)}
		</ChatFrame>
	);
}

/** What the user sees while the history is loading, or when it couldn't be loaded. */
function MissingHistory({
	error,
	loading,
	refetch,
}: Pick<ReturnType<typeof useConversationHistory>, "error" | "loading" | "refetch">) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	if (loading) return <Loading />;
	if (!isOnline) return <ErrorBanner error={error} onRetry={refetch} />;
	return (
		<PressableRow onPress={() => void refetch().catch(() => undefined)}>
			<Banner type="error" text={formatMessage(messages.errorConnectingText)} />
		</PressableRow>
	);
}
