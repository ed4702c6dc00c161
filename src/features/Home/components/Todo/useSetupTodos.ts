/*
 * Builds the tasks that introduce a new business to the app. Whether they are due comes from three
 * sources: the fetched clients and quotes, the local storage of setup tasks, and the service's
 * answer on the desktop promotion. Before the data is there, hasClients and hasQuotes are false
 * and their tasks look due, so useGetTodoDataList holds the list back until isLoaded.
 */
import { usePrimaryTabsNavigation } from "@/hooks/usePrimaryTabsNavigation";
import { SetupTaskEnum, useTodoLocalStorage } from "@/hooks/useTodoLocalStorage";
import { useQuoteTemplateListNavigation } from "@/modules/CreateSources";
import { CLIENT_CREATE_ROUTE, open, QUOTE_VIEW_ROUTE } from "@/navigation/routes";
import { useHomeContext } from "../../context";
import { WorkActionEnum as Work } from "./callToActions";
import { messages } from "./messages";
import type { Todo, TodoItems } from "./types";
import { useDesktopPromotionCta } from "./useDesktopPromotionCta";

/** The first steps of a new business. */
export function useSetupTodos({ clients, quotes }: TodoItems): Todo[] {
	const { desktopPromotionOverlayRef } = useHomeContext();
	const { navigateToSchedule } = usePrimaryTabsNavigation();
	const { navigateToQuoteTemplateList } = useQuoteTemplateListNavigation();
	const { getUserHasSeenScheduleSetupTask, isSetupTaskDismissed, dismissSetupTask } =
		useTodoLocalStorage();
	// The dismissal goes both ways: the stored state stops the query, and a no from the service is
	// stored through dismissSetupTask.
	const isDesktopPromotionDue = useDesktopPromotionCta({
		dismissSetupTask,
		dismissedZUDesktop: isSetupTaskDismissed(SetupTaskEnum.TRY_ZU_DESKTOP),
	});
	const { sampleQuoteAwaitingResponseId: sampleQuoteId } = quotes;
	return [
		{
			id: SetupTaskEnum.CLIENT_SETUP,
			isDue: !clients.hasClients,
			icon: "clients",
			title: messages.clientSetup,
			action: () => open(CLIENT_CREATE_ROUTE),
		},
		{
			id: SetupTaskEnum.QUOTE_SETUP,
			isDue: !quotes.hasQuotes,
			icon: "quote",
			title: messages.quoteSetup,
			// An action returns nothing, so void drops the result of the navigation.
			action: () => void navigateToQuoteTemplateList(),
		},
		{
			id: Work.SAMPLE_QUOTE_AWAITING_RESPONSE,
			isDue: Boolean(sampleQuoteId),
			icon: "quote",
			title: messages.sampleQuoteAwaitingResponse,
			// The task is due only if there is an id, so the fallback just satisfies the type.
			action: () => open(QUOTE_VIEW_ROUTE, { quoteId: sampleQuoteId ?? "" }),
		},
		{
			id: SetupTaskEnum.SCHEDULE_SETUP,
			isDue: !getUserHasSeenScheduleSetupTask(),
			icon: "calendar",
			title: messages.scheduleSetup,
			action: navigateToSchedule,
		},
		{
			id: SetupTaskEnum.TRY_ZU_DESKTOP,
			isDue: isDesktopPromotionDue,
			icon: "presentation",
			title: messages.tryZuDesktop,
			// Opening the promotion completes the task: the dismissal removes it from the list.
			action: () => {
				desktopPromotionOverlayRef.current?.open();
				dismissSetupTask(SetupTaskEnum.TRY_ZU_DESKTOP);
			},
		},
	];
}
