import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useUserContext } from "@/providers/User";
import type { BriskoPaymentsSettingsDocument } from "./useBriskoPaymentsSettings.generated";

export const PAYMENT_SETTINGS_QUERY: BriskoPaymentsSettingsDocument = gql`
	query BriskoPaymentsSettings($isAdmin: Boolean = false) {
		paymentNotification: briskoPaymentsSetting(id: PAYMENT_NOTIFICATION) {
			enabled
		}
		autoSendEmailReceipt: briskoPaymentsSetting(id: AUTO_SEND_EMAIL_RECEIPT) {
			enabled
		}
		payQuotes: briskoPaymentsSetting(id: PAY_QUOTE_DEPOSITS) {
			enabled
		}
		payInvoices: briskoPaymentsSetting(id: PAY_INVOICES) {
			enabled
		}
		mandatoryCardOnFile: briskoPaymentsSetting(id: MANDATORY_CARD_ON_FILE) {
			enabled
		}
		mandatoryPaymentMethodOnFile: briskoPaymentsSetting(id: MANDATORY_PAYMENT_METHOD_ON_FILE) {
			enabled
		}
		allowAchPayments: briskoPaymentsSetting(id: ALLOW_ACH_PAYMENTS) {
			enabled
		}
		allowTips: briskoPaymentsSetting(id: ALLOW_TIPS) {
			enabled
		}
		briskoPaymentsSettings {
			achLimits {
				monthTransactionLimit
				twentyFourHourTransactionLimit
				singleTransactionLimit
				tier
			}
			achUsage @include(if: $isAdmin) {
				last24Hours
				last30Days
			}
			creditCardLimits {
				singleTransactionLimit
				twentyFourHourTransactionLimit
				weekTransactionLimit
				monthTransactionLimit
			}
			creditCardUsage @include(if: $isAdmin) {
				last24Hours
				last7Days
				last30Days
			}
			invoicePaymentOptionPreference
			quotePaymentOptionPreference
			canToggleAchPayments
			canToggleAmexPayments
			canRequestAchLimitIncrease
		}
		achEnabledSetting: briskoPaymentsSetting(id: ALLOW_ACH_PAYMENTS) {
			enabled
		}
		amexEnabledSetting: briskoPaymentsSetting(id: AMERICAN_EXPRESS_PAYMENTS) {
			enabled
		}
		briskoPaymentsFees @include(if: $isAdmin) {
			ach {
				percent
			}
			creditCard {
				centsPerCharge
				percent
			}
		}
		accountPlanInfo @include(if: $isAdmin) {
			mobileCardReaderRate {
				centsPerCharge
				percent
			}
		}
		briskoPaymentsManagedAccount {
			acceptedTtpIosTos
		}
	}
`;

/** The business's payment methods for clients, and their fees. */
export function useBriskoPaymentsSettings({ skip = false } = {}) {
	const { user } = useUserContext();
	const { data, loading, error, refetch } = useQuery(PAYMENT_SETTINGS_QUERY, {
		variables: { isAdmin: user?.admin ?? false },
		fetchPolicy: "cache-and-network",
		skip,
	});
	return { data, loading, error, refetch };
}
