import {
	type FeatureRoute,
	lazyScreen,
	SEND_BY_SMS_ROUTE,
	SMS_COMPOSE_PAGE_ROUTE,
	SMS_CONVERSATION_LIST_ROUTE,
	SMS_CONVERSATION_ROUTE,
	SMS_MODAL_CONVERSATION_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SEND_BY_SMS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SendBySms")).SendBySms),
	},
	{
		name: SMS_CONVERSATION_LIST_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ConversationList")).ConversationList),
	},
	{
		name: SMS_CONVERSATION_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Conversation")).Conversation),
	},
	{
		name: SMS_MODAL_CONVERSATION_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Conversation")).ModalConversation),
	},
	{
		name: SMS_COMPOSE_PAGE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SmsComposerPage")).SmsComposerPage),
	},
];
