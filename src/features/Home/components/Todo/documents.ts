/*
 * Holds the two queries behind the to-do list, which run one after the other. The first asks the
 * service which prompts to show. Its answer becomes the Boolean variables of the second, which
 * then fetches counts and sums only for the kinds of task that need them.
 */
import { gql } from "@apollo/client";
import type { TodoCallToActionsDocument, TodoItemsDocument } from "./documents.generated";

export const TODO_CALL_TO_ACTIONS_QUERY: TodoCallToActionsDocument = gql`
	query TodoCallToActions {
		callToActions(
			ids: [
				"suggested_action_changes_requested_quotes_overdue"
				"suggested_action_past_due_invoices_overdue"
				"suggested_action_new_requests"
				"suggested_action_completed_requests"
				"suggested_action_approved_quotes"
				"suggested_action_changes_requested_quotes"
				"suggested_action_required_jobs"
				"suggested_action_invoicing_required_jobs"
				"suggested_action_past_due_invoices"
				"suggested_action_connect_bank_account"
				"suggested_action_bank_account_broken"
				"suggested_action_additional_verification_required"
				"suggested_action_hosted_onboarding_required"
			]
		) {
			nodes {
				id
				shouldShow
			}
		}
	}
`;

export const TODO_ITEMS_QUERY: TodoItemsDocument = gql`
	query TodoItems(
		$hasRequestsTodos: Boolean!
		$hasQuotesTodos: Boolean!
		$hasJobsTodos: Boolean!
		$hasInvoicesTodos: Boolean!
		$hasMissingBankAccount: Boolean!
	) {
		clients {
			totalCount
		}
		briskoPaymentsMobileSignUpProgress @include(if: $hasMissingBankAccount) {
			undepositedFundsAmount
		}
		invoicesMetadata @include(if: $hasInvoicesTodos) {
			statusCounts {
				pastDue
				awaitingPayment
			}
			statusTotalSum {
				pastDue
				awaitingPayment
			}
		}
		jobsMetadata @include(if: $hasJobsTodos) {
			statusCounts {
				actionRequired
				requiresInvoicing
			}
			statusTotalSum {
				actionRequired
				requiresInvoicing
			}
		}
		quotesMetadata @include(if: $hasQuotesTodos) {
			statusCounts {
				approved
				changesRequested
				converted
			}
			statusTotalSum {
				approved
				changesRequested
			}
		}
		quotes(first: 100) {
			nodes {
				id
				# Without the id, this would replace the cached client.
				client {
					id
					sampleData
				}
				quoteStatus
			}
			totalCount
		}
		requestsMetadata @include(if: $hasRequestsTodos) {
			statusCounts {
				assessmentCompleted
				new
			}
		}
	}
`;
