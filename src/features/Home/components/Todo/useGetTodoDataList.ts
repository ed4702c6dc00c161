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

const openPayments = () =>
	open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, { screen: BRISKO_PAYMENTS_HOME_ROUTE, params: {} });
/** Opens the card processor's page, which leads back here. */
const openOnboarding = () =>
	open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE, {
		fromStripeToDo: true,
		fromStripeToDoReturnRoute: HOME_ROUTE,
	});
const openList = (activeList: string, statusFilter: string) => () =>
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
	/** A row for a list with `number` entries. */
	const pile = (
		id: Work,
		{ number, amount }: { number: number; amount: number },
		icon: IconName,
		title: MessageDescriptor,
		action: () => void,
	): TodoRow[] =>
		number
			? [
					{
						id,
						icon,
						title: formatMessage(title, { number }),
						description: formatVisibleAmount(amount),
						action,
					},
				]
			: [];
	const single = (
		isDue: boolean,
		id: string,
		icon: IconName,
		title: MessageDescriptor,
		action: () => void,
		description?: string,
	): TodoRow[] => (isDue ? [{ id, icon, title: formatMessage(title), description, action }] : []);

	const { pastDueInvoices } = invoices;
	const { changesRequestedQuotes, sampleQuoteAwaitingResponseId: sampleQuoteId } = quotes;
	const undepositedAmount = formatVisibleAmount(bankAccount.undepositedFundsAmount);
	const payments = [
		...single(
			bankAccount.missingBankAccount,
			Payments.CONNECT_BANK_ACCOUNT,
			"bank",
			messages.connectBankAccount,
			openPayoutAccount,
			undepositedAmount && formatMessage(messages.undepositedFunds, { amount: undepositedAmount }),
		),
		...single(
			bankAccount.bankAccountConnectBroken,
			Payments.BANK_ACCOUNT_BROKEN,
			"bank",
			messages.bankAccountBroken,
			openPayoutAccount,
			formatMessage(messages.bankAccountBrokenDetail),
		),
		...single(
			hostedOnboarding.additionalVerificationRequired,
			Payments.ADDITIONAL_VERIFICATION_REQUIRED,
			"payment",
			messages.additionalVerificationRequired,
			openPayments,
		),
		...single(
			hostedOnboarding.hostedOnboardingRequired,
			Payments.HOSTED_ONBOARDING_REQUIRED,
			"payment",
			messages.hostedOnboardingRequired,
			openOnboarding,
		),
	];
	const todoData = [
		// The service knows what is missing, even where payments were enabled by default.
		...(accountOwner ? payments : []),
		...pile(
			pastDueInvoices.isOverdue ? Work.PAST_DUE_INVOICES_OVERDUE : Work.PAST_DUE_INVOICES,
			pastDueInvoices,
			"invoice",
			messages.pastDueInvoices,
			openList("INVOICES", InvoiceStatusTypeEnum.PAST_DUE),
		),
		...pile(
			Work.ACTION_REQUIRED_JOBS,
			jobs.actionRequiredJobs,
			"job",
			messages.actionRequiredJobs,
			openList("JOBS", JobStatusTypeEnum.ACTION_REQUIRED),
		),
		...pile(
			Work.INVOICING_REQUIRED_JOBS,
			jobs.invoicingRequiredJobs,
			"invoiceLater",
			messages.invoicingRequiredJobs,
			openList("JOBS", JobStatusTypeEnum.REQUIRES_INVOICING),
		),
		...pile(
			changesRequestedQuotes.isOverdue
				? Work.CHANGES_REQUESTED_QUOTES_OVERDUE
				: Work.CHANGES_REQUESTED_QUOTES,
			changesRequestedQuotes,
			"quote",
			messages.changesRequestedQuotes,
			openList("QUOTES", QuoteStatusTypeEnum.CHANGES_REQUESTED),
		),
		...pile(
			Work.APPROVED_QUOTES,
			quotes.approvedQuotes,
			"quote",
			messages.approvedQuotes,
			openList("QUOTES", QuoteStatusTypeEnum.APPROVED),
		),
		...pile(
			Work.NEW_REQUESTS,
			requests.newRequests,
			"request",
			messages.newRequests,
			openList("REQUESTS", RequestStatusTypeEnum.NEW),
		),
		...pile(
			Work.COMPLETED_REQUESTS,
			requests.completedRequests,
			"request",
			messages.completedRequests,
			openList("REQUESTS", RequestStatusTypeEnum.ASSESSMENT_COMPLETED),
		),
		...single(
			!clients.hasClients,
			SetupTaskEnum.CLIENT_SETUP,
			"clients",
			messages.clientSetup,
			() => open(CLIENT_CREATE_ROUTE),
		),
		...single(
			!quotes.hasQuotes,
			SetupTaskEnum.QUOTE_SETUP,
			"quote",
			messages.quoteSetup,
			() => void navigateToQuoteTemplateList(),
		),
		...single(
			Boolean(sampleQuoteId),
			Work.SAMPLE_QUOTE_AWAITING_RESPONSE,
			"quote",
			messages.sampleQuoteAwaitingResponse,
			() => open(QUOTE_VIEW_ROUTE, { quoteId: sampleQuoteId ?? "" }),
		),
		...single(
			!getUserHasSeenScheduleSetupTask(),
			SetupTaskEnum.SCHEDULE_SETUP,
			"calendar",
			messages.scheduleSetup,
			navigateToSchedule,
		),
		...single(
			isDesktopPromotionDue,
			SetupTaskEnum.TRY_ZU_DESKTOP,
			"presentation",
			messages.tryZuDesktop,
			() => {
				desktopPromotionOverlayRef.current?.open();
				dismissSetupTask(SetupTaskEnum.TRY_ZU_DESKTOP);
			},
		),
	];
	return { todoData: isLoaded ? todoData : undefined, loading, error };
}
