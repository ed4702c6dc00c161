/*
 * Lays out the loaded home screen: a balance header above two tabs, one for transactions and one
 * for cards. It fetches nothing itself; data and callbacks come in as props, and presses lead to
 * other routes. RefreshableWrapper surrounds the whole and hands down a GestureWrapper, which is
 * put around the header and around each list, so that a pull can start on any of them. Each list
 * shares a gate with its own GestureWrapper, which ties the pull gesture to that list's scrolling.
 */
import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import {
	MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	MONEY_MANAGEMENT_MANAGE_ACCOUNT_ROUTE,
	MONEY_MANAGEMENT_TRANSACTION_RECEIPT_ROUTE,
	open,
} from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import { RefreshableWrapper, usePullGate } from "../../components/RefreshableWrapper";
import type { CardHolder } from "../../hooks/useCardListQuery";
import type { EligibleUser } from "../../hooks/useUsersEligibleForCardsQuery";
import { CardList } from "./components/CardList";
import { type Balances, MoneyHomeHeader } from "./components/MoneyHomeHeader";
import { TransactionList } from "./components/TransactionList";
import { WelcomeMessage } from "./components/WelcomeMessage";
import { messages } from "./messages";
import { MoneyHomeTabScreenName } from "./tabs";
import type { GroupedTransactions } from "./transactions";

/**
 * Everything the screen shows, supplied by MoneyHomeLoader. The lists may be undefined, and the
 * child components have to cope with that.
 */
interface MoneyHomeProps {
	balances: Balances;
	showCardOnWayBanner: boolean;
	/**
	 * Grouped by status: OPENED feeds the pending part of the list and POSTED the recent part.
	 * When undefined on the first render, the screen starts on the cards tab.
	 */
	transactions: GroupedTransactions | undefined;
	fetchMore: () => void;
	fetchingMore: boolean;
	usersEligibleForCard: readonly EligibleUser[] | undefined;
	cardHolders: readonly CardHolder[] | undefined;
	isCardIssuingDeepLink: boolean;
	/**
	 * Drives the wrapper's loading state together with managedLoading, so the caller decides when
	 * a refresh has ended.
	 */
	refreshing: boolean;
	onRefresh: () => void;
}

/** The edge of the screen is for the gesture that goes back. */
const HIT_SLOP = { left: -50 };

/** The business's money: the balance, the transactions and the cards. */
export function MoneyHome({
	balances,
	showCardOnWayBanner,
	transactions,
	fetchMore,
	fetchingMore,
	usersEligibleForCard,
	cardHolders,
	isCardIssuingDeepLink,
	refreshing,
	onRefresh,
}: MoneyHomeProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { TransactionListTab, CardListTab } = MoneyHomeTabScreenName;
	// Kept in state so that the choice is made once, on the first render. Transactions that arrive
	// later do not change the initial route.
	const [firstTab] = useState(transactions ? TransactionListTab : CardListTab);
	// One gate for each tab, because the two lists scroll independently. With a shared gate, the
	// scroll position of one list would affect pulls on the other.
	const transactionsGate = usePullGate();
	const cardsGate = usePullGate();
	// The visible title doubles as the spoken label of the tab button.
	const getTabTitleOptions = (title: string) => ({ title, tabBarAccessibilityLabel: title });
	// MoneyHomeHeader returns a fragment, so a plain View gathers its row and banner into one
	// child for GestureWrapper. The tabs take render functions, which close over the current props
	// and pass them to the lists on each render.
	return (
		<>
			<RefreshableWrapper
				isLoading={refreshing}
				onRefresh={onRefresh}
				hitSlop={HIT_SLOP}
				managedLoading
			>
				{({ GestureWrapper }) => (
					<View style={styles.home}>
						<GestureWrapper>
							<View>
								<MoneyHomeHeader
									balances={balances}
									showCardOnWayBanner={showCardOnWayBanner}
									onPress={() => open(MONEY_MANAGEMENT_MANAGE_ACCOUNT_ROUTE)}
								/>
							</View>
						</GestureWrapper>
						<Tab initialRouteName={firstTab}>
							<Tab.Screen
								name={TransactionListTab}
								options={{
									...getTabTitleOptions(formatMessage(messages.transactionsTabTitle)),
									tabBarButtonTestID: "Transactions",
								}}
							>
								{() => (
									<TabScreenContainer>
										<GestureWrapper enableListPullDown={transactionsGate}>
											<TransactionList
												pendingTransactions={transactions?.OPENED}
												recentTransactions={transactions?.POSTED}
												onTransactionPress={({ id }) =>
													open(MONEY_MANAGEMENT_TRANSACTION_RECEIPT_ROUTE, { transactionId: id })
												}
												onFetchMore={fetchMore}
												fetchingMore={fetchingMore}
												enablePullDown={transactionsGate}
											/>
										</GestureWrapper>
									</TabScreenContainer>
								)}
							</Tab.Screen>
							<Tab.Screen
								name={CardListTab}
								options={{
									...getTabTitleOptions(formatMessage(messages.cardsTabTitle)),
									tabBarButtonTestID: "Cards",
								}}
							>
								{() => (
									<TabScreenContainer>
										<GestureWrapper enableListPullDown={cardsGate}>
											<CardList
												usersEligibleForCard={usersEligibleForCard}
												cardHolders={cardHolders}
												onCardPress={(cardId) =>
													open(MONEY_MANAGEMENT_CARD_DETAILS_ROUTE, { cardId })
												}
												isCardIssuingDeepLink={isCardIssuingDeepLink}
												enablePullDown={cardsGate}
											/>
										</GestureWrapper>
									</TabScreenContainer>
								)}
							</Tab.Screen>
						</Tab>
					</View>
				)}
			</RefreshableWrapper>
			<WelcomeMessage />
		</>
	);
}

/**
 * The wrapper fills the height, which leaves the tabs the space below the header.
 */
const useStyles = buildThemedStyles((tokens) => ({
	home: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
