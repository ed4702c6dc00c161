import { type MessageDescriptor, useIntl } from "react-intl";
import {
	InvoiceStatusTypeEnum,
	JobStatusTypeEnum,
	QuoteStatusTypeEnum,
	RequestStatusTypeEnum,
} from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { usePrimaryTabsNavigation } from "@/hooks/usePrimaryTabsNavigation";
import { SetupTaskEnum, useTodoLocalStorage } from "@/hooks/useTodoLocalStorage";
import { useQuoteTemplateListNavigation } from "@/modules/CreateSources";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	CLIENT_CREATE_ROUTE,
	HOME_ROUTE,
	open,
	QUOTE_VIEW_ROUTE,
	SEARCH_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import type { IconName } from "@/tessaline";
import { useHomeContext } from "../../context";
import { BriskoPaymentsSetupToDoEnum as Payments, WorkActionEnum as Work } from "./callToActions";
import { messages } from "./messages";
import { useDesktopPromotionCta } from "./useDesktopPromotionCta";
import { useTodoItemsQuery } from "./useTodoItemsQuery";

export interface TodoRow {
	id: string;
	icon: IconName;
	title: string;
	description?: string;
	action?: () => void;
}

interface Todo {
	id: string;
	isDue: boolean;
	icon: IconName;
	title: MessageDescriptor;
	/** Mentioned in the title: how many there are. */
	number?: number;
	description?: string;
	action: () => void;
}

interface CountAndAmount {
	number: number;
	amount: number;
}

const openPayments = () =>
	open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, { screen: BRISKO_PAYMENTS_HOME_ROUTE, params: {} });
/** Opens the card processor's page, which leads back here. */
const openOnboarding = () =>
	open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE, {
		fromStripeToDo: true,
		fromStripeToDoReturnRoute: HOME_ROUTE,
	});
const openList = (activeList: string, statusFilter: string) =>
	open(SEARCH_ROUTE, { activeList, statusFilter });

/** What the business has to do, most urgent first. */
export function useGetTodoDataList() {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const canSeeAmounts = useAuthorize().can("viewPricing");
	const { desktopPromotionOverlayRef, payoutAccountOverlayRef } = useHomeContext();
	const openPayoutAccount = () => payoutAccountOverlayRef.current?.open();
	const { navigateToSchedule } = usePrimaryTabsNavigation();
	const { navigateToQuoteTemplateList } = useQuoteTemplateListNavigation();
	const { getUserHasSeenScheduleSetupTask, isSetupTaskDismissed, dismissSetupTask } =
		useTodoLocalStorage();
	const isDesktopPromotionDue = useDesktopPromotionCta({
		dismissSetupTask,
		dismissedZUDesktop: isSetupTaskDismissed(SetupTaskEnum.TRY_ZU_DESKTOP),
	});
	const { accountOwner } = useUserContext().user;
	const { isLoaded, loading, error, ...todo } = useTodoItemsQuery();
	const { bankAccount, hostedOnboarding, invoices, jobs, quotes, requests, clients } = todo;

	const formatVisibleAmount = (amount: number) =>
		amount && canSeeAmounts ? formatAmount(amount) : undefined;
	const describeWork = ({ number, amount }: CountAndAmount) => ({
		isDue: number > 0,
		number,
		description: formatVisibleAmount(amount),
	});

	const { pastDueInvoices } = invoices;
	const { changesRequestedQuotes, sampleQuoteAwaitingResponseId: sampleQuoteId } = quotes;
	const undepositedAmount = formatVisibleAmount(bankAccount.undepositedFundsAmount);
	const paymentTodos: Todo[] = [
		{
			id: Payments.CONNECT_BANK_ACCOUNT,
			isDue: bankAccount.missingBankAccount,
			icon: "bank",
			title: messages.connectBankAccount,
			description:
				undepositedAmount &&
				formatMessage(messages.undepositedFunds, { amount: undepositedAmount }),
			action: openPayoutAccount,
		},
		{
			id: Payments.BANK_ACCOUNT_BROKEN,
			isDue: bankAccount.bankAccountConnectBroken,
			icon: "bank",
			title: messages.bankAccountBroken,
			description: formatMessage(messages.bankAccountBrokenDetail),
			action: openPayoutAccount,
		},
		{
			id: Payments.ADDITIONAL_VERIFICATION_REQUIRED,
			isDue: hostedOnboarding.additionalVerificationRequired,
			icon: "payment",
			title: messages.additionalVerificationRequired,
			action: openPayments,
		},
		{
			id: Payments.HOSTED_ONBOARDING_REQUIRED,
			isDue: hostedOnboarding.hostedOnboardingRequired,
			icon: "payment",
			title: messages.hostedOnboardingRequired,
			action: openOnboarding,
		},
	];
	const workTodos: Todo[] = [
		{
			...describeWork(pastDueInvoices),
			id: pastDueInvoices.isOverdue ? Work.PAST_DUE_INVOICES_OVERDUE : Work.PAST_DUE_INVOICES,
			icon: "invoice",
			title: messages.pastDueInvoices,
			action: () => openList("INVOICES", InvoiceStatusTypeEnum.PAST_DUE),
		},
		{
			...describeWork(jobs.actionRequiredJobs),
			id: Work.ACTION_REQUIRED_JOBS,
			icon: "job",
			title: messages.actionRequiredJobs,
			action: () => openList("JOBS", JobStatusTypeEnum.ACTION_REQUIRED),
		},
		{
			...describeWork(jobs.invoicingRequiredJobs),
			id: Work.INVOICING_REQUIRED_JOBS,
			icon: "invoiceLater",
			title: messages.invoicingRequiredJobs,
			action: () => openList("JOBS", JobStatusTypeEnum.REQUIRES_INVOICING),
		},
		{
			...describeWork(changesRequestedQuotes),
			id: changesRequestedQuotes.isOverdue
				? Work.CHANGES_REQUESTED_QUOTES_OVERDUE
				: Work.CHANGES_REQUESTED_QUOTES,
			icon: "quote",
			title: messages.changesRequestedQuotes,
			action: () => openList("QUOTES", QuoteStatusTypeEnum.CHANGES_REQUESTED),
		},
		{
			...describeWork(quotes.approvedQuotes),
			id: Work.APPROVED_QUOTES,
			icon: "quote",
			title: messages.approvedQuotes,
			action: () => openList("QUOTES", QuoteStatusTypeEnum.APPROVED),
		},
		{
			...describeWork(requests.newRequests),
			id: Work.NEW_REQUESTS,
			icon: "request",
			title: messages.newRequests,
			action: () => openList("REQUESTS", RequestStatusTypeEnum.NEW),
		},
		{
			...describeWork(requests.completedRequests),
			id: Work.COMPLETED_REQUESTS,
			icon: "request",
			title: messages.completedRequests,
			action: () => openList("REQUESTS", RequestStatusTypeEnum.ASSESSMENT_COMPLETED),
		},
	];
	const setupTodos: Todo[] = [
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
			action: () => void navigateToQuoteTemplateList(),
		},
		{
			id: Work.SAMPLE_QUOTE_AWAITING_RESPONSE,
			isDue: Boolean(sampleQuoteId),
			icon: "quote",
			title: messages.sampleQuoteAwaitingResponse,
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
			action: () => {
				desktopPromotionOverlayRef.current?.open();
				dismissSetupTask(SetupTaskEnum.TRY_ZU_DESKTOP);
			},
		},
	];

	// The service knows what is missing, even where payments were enabled by default.
	const visiblePaymentTodos = accountOwner ? paymentTodos : [];
	const todoData = [...visiblePaymentTodos, ...workTodos, ...setupTodos]
		.filter(({ isDue }) => isDue)
		.map(
			({ id, icon, title, number, description, action }): TodoRow => ({
				id,
				icon,
				title: number ? formatMessage(title, { number }) : formatMessage(title),
				description,
				action,
			}),
		);
	return { todoData: isLoaded ? todoData : undefined, loading, error };
}
