/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * The status of the payment transaction behind a deposit record, found on the nodes of
 * depositRecords. The field there is nullable, so code must handle a record without a status
 * before it compares strings. 'DISPUTED' and 'IN_DISPUTE' are two separate members, as are
 * 'PARTIALLY_REFUNDED' and 'REFUNDED', and a check for one does not match the other. The union
 * exists only at compile time: nothing here validates the response, so a switch over it is better
 * given a default branch for a value that the server adds later.
 */
export type BriskoPaymentTransactionStatus =
  | 'DISPUTED'
  | 'FAILED'
  | 'IN_DISPUTE'
  | 'PARTIALLY_REFUNDED'
  | 'PENDING'
  | 'REFUNDED'
  | 'SUCCEEDED';

/**
 * Tells how to read the `rate` beside it in `deposit` and `discount`. A rate of 10 with 'Percent'
 * and a rate of 10 with 'Unit' are different things, so never show, compare or copy the rate
 * without its type. The resulting sums need not be worked out from the rate, because `amounts`
 * carries depositAmount and discountAmount as numbers of their own. The members are capitalised
 * words, unlike the upper-case quote statuses and the lower-case job statuses, and a comparison
 * must match that spelling exactly.
 */
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

/**
 * The state of a job that is linked to the quote, read from jobStatus on the nodes of `jobs`.
 * These members are lower case with underscores, so 'archived' here and 'ARCHIVED' in
 * QuoteStatusTypeEnum are different strings, and the two unions share no member. A helper or
 * lookup table written for one therefore cannot be reused for the other. The status itself is
 * never null on a job, but the `jobs` key that leads to it is optional and has to be checked
 * first.
 */
export type JobStatusTypeEnum =
  | 'action_required'
  | 'active'
  | 'archived'
  | 'late'
  | 'requires_invoicing'
  | 'today'
  | 'unscheduled'
  | 'upcoming';

/**
 * Says what kind of entry a deposit record is. The nodes of depositRecords are typed with the
 * whole union, so the list is not limited by its type to 'DEPOSIT' entries, and code that wants
 * just those must filter by this value. Refunds can appear in two places: as a record whose type
 * is 'REFUND', and in the `refunds` list nested in a record. Code that adds up amounts has to
 * decide which of the two it counts, or the same money may be taken twice.
 */
export type PaymentRecordAdjustmentType =
  | 'DEPOSIT'
  | 'PAYMENT'
  | 'REFUND';

/**
 * The category of an item, used in two places: on the nodes of lineItems and on the selectedOption
 * of a choice set. It is required in both, so no fallback is needed once the item itself is known
 * to exist. In a choice set that is not certain, because selectedOption may be null. A lookup
 * typed as Record<ProductsAndServicesCategory, ...> makes the compiler ask for both members, and
 * it will point at the gap if the union gains another one.
 */
export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

/**
 * The state of the quote itself, never null where it is selected. The header, sub-header, actions,
 * requested changes and tab types all carry it, so a new member reaches each of them at once. The
 * members are upper case; the job statuses are lower case and come from a different union. A
 * switch that ends by assigning the value to `never` turns an unhandled member into a compile
 * error, which is the easiest way to find the places to update after the union changes.
 */
export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

/**
 * The ways to reach the quote's client. Both lists are required but may be empty, and the type
 * does not promise that an entry has `primary` set, so picking the primary one needs a fallback.
 * For phones, `friendly` is always a string while normalizedPhoneNumber may be null; code that
 * needs the normalized form must handle that case instead of assuming that each listed phone has
 * one. smsAllowed is held per phone, not per client. This `client` has no name:
 * QuoteHeaderFragment selects that, and QuoteViewFragment carries both sets of fields.
 */
export type QuoteClientContactMethodsFragment = { id: string, client: { id: string, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }> } };

/**
 * The fields that the quote's actions depend on. The `amounts` and `deposit` keys are optional,
 * which is not the same as null: a missing `deposit` was not part of the response, while null
 * means that it was read and the quote has none. A test such as `deposit == null` joins the two
 * cases, so use it only where the difference does not matter. previewUrl can be null, so a link
 * must be checked before it is opened. For `signature` only the id is selected, which is enough to
 * tell whether there is one.
 */
export type QuoteActionsFragment = { id: string, quoteNumber: string, quoteStatus: QuoteStatusTypeEnum, previewUrl: string | null, client: { id: string }, signature: { id: string } | null } & { amounts?: { total: number, outstandingDepositAmount: number }, deposit?: { rate: number, type: CostModifierTypeEnum } | null };

/**
 * The status with the times that go with it. The times are strings, not Date objects, and must be
 * parsed before they are compared as dates or formatted. createdAt is required, whereas
 * portelloViewedAt and transitionedAt can be null, and `new Date(null)` would give the start of
 * 1970 instead of an error, so test for null first. Each field here is also in
 * QuoteHeaderFragment, and a header value can be passed where this type is expected.
 * QuoteTabFragment has no createdAt of the quote, so a tab value cannot.
 */
export type QuoteSubHeaderFragment = { id: string, quoteStatus: QuoteStatusTypeEnum, createdAt: string, portelloViewedAt: string | null, transitionedAt: string | null };

/**
 * A flat union of fields: it contains what QuoteActionsFragment and QuoteSubHeaderFragment ask
 * for, so one header value can be handed to code that takes either. On top of these it adds the
 * title, the client's name and company flag, and the property. `title` and `property` may be null;
 * `client` may not. The optional `amounts` holds just the total and the outstanding deposit here,
 * so a header value cannot serve code that reads the subtotal, tax or discount. Such code needs
 * the tab or view type.
 */
export type QuoteHeaderFragment = { id: string, quoteNumber: string, title: string | null, quoteStatus: QuoteStatusTypeEnum, previewUrl: string | null, createdAt: string, portelloViewedAt: string | null, transitionedAt: string | null, client: { id: string, name: string, isCompany: boolean }, property: { id: string } | null, signature: { id: string } | null, amounts?: { total: number, outstandingDepositAmount: number }, deposit?: { rate: number, type: CostModifierTypeEnum } | null };

/**
 * The message to the client, with the id of the quote that it belongs to. `message` is nullable,
 * and an empty string is also valid for the type, so a plain truthiness test treats both as no
 * message. The id matters beyond the display: with its default settings, Apollo Client stores
 * objects by type name and id, so parts of the same quote that were read through different
 * fragments end up in one cache entry, and an update to the message can reach each place that
 * reads it.
 */
export type QuoteClientMessageCardFragment = { id: string, message: string | null };

/**
 * The title and custom fields of the quote. A custom field must be narrowed by __typename before
 * its value is read, because the kinds keep it under different keys, such as valueText or
 * valueArea. Each value may be null, so test with `=== null`: 0 in valueNumeric and false in
 * valueTrueFalse are real values that a truthiness test would drop. An area can also have a null
 * length or width inside it. The alternatives of customFieldConfiguration have the same fields and
 * no __typename, so they are read directly and cannot be told apart.
 */
export type QuoteDetailsCardFragment = { id: string, title: string | null, customFields: Array<
    | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
  > };

/**
 * The deposit and the payment records that belong to it. Here `amounts` and `deposit` are required
 * keys, unlike in the header and view types, so a value of those types needs a check before it
 * fits this one. `deposit` can still be null, and depositAmount remains a number in that case. The
 * alternatives in depositRecords are identical in shape, so a node is used without narrowing, and
 * adjustmentType is what separates the entries. Each record carries its own list of refunds, which
 * may be empty; entryDate is a string.
 */
export type QuoteDepositFragment = { id: string, amounts: { depositAmount: number, outstandingDepositAmount: number }, deposit: { rate: number, type: CostModifierTypeEnum } | null, depositRecords: { nodes: Array<
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
    > } };

/**
 * One request for changes to the quote. Its three fields are required, so a comment can be shown
 * without a fallback, although the type allows it to be empty. The same shape is written out again
 * for the nodes of requestedChanges in the card, tab, view and query types. TypeScript compares
 * shapes and not names, so such a node can be passed directly to code that expects this type.
 * createdAt is a string and needs parsing before it is formatted. Use the id as the React key,
 * since two comments may have the same text.
 */
export type RequestedChangesFragment = { id: string, comment: string, createdAt: string };

/**
 * The quote's status together with the requests for changes made on it. The status and the list
 * are independent in the type: nothing ties a 'CHANGES_REQUESTED' status to a list with entries,
 * or another status to an empty one, so code should check both where it relies on both.
 * requestedChanges and its `nodes` are never null, and an empty array stands for no requests;
 * reading `nodes[0]` therefore needs a guard. The type says nothing about order, so sort by
 * createdAt if the newest request is wanted.
 */
export type RequestedChangesCardFragment = { id: string, quoteStatus: QuoteStatusTypeEnum, requestedChanges: { nodes: Array<{ id: string, comment: string, createdAt: string }> } };

/**
 * What the quote tab reads, as an intersection of two object types. `amounts` and `deposit` are
 * optional in the first part but required in the second, and in an intersection required wins, so
 * both keys are required here although QuoteViewFragment leaves them optional. Prices on items
 * stay optional and nullable, so they need their own checks. layoutSections can be null, and so
 * can each section within it. Mind the spelling: the image of a line item has `fileName`, while
 * the files in the sections have `filename`, and a mapper for one does not fit the other.
 */
export type QuoteTabFragment = { id: string, contractDisclaimer: string | null, message: string | null, title: string | null, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null, portelloViewedAt: string | null, updatedAt: string, salesperson: { id: string, name: { full: string } } | null, choiceSets: { nodes: Array<{ id: string, selectedOption: { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null } | null }> }, clientViewOptions: { showLineItemTotalCosts: boolean, showLineItemUnitCosts: boolean, showLineItemQty: boolean, showTotals: boolean } | null, customFields: Array<
    | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
  >, requestedChanges: { nodes: Array<{ id: string, comment: string, createdAt: string }> }, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null, signature: { id: string } | null, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, amounts?: { subtotal: number, discountAmount: number, taxAmount: number, total: number, depositAmount: number, outstandingDepositAmount: number }, discount?: { rate: number, type: CostModifierTypeEnum } | null, deposit?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } & { id: string, paymentSettings?: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, mandatoryPaymentMethodOnFile: boolean } | null, amounts: { depositAmount: number, outstandingDepositAmount: number }, deposit: { rate: number, type: CostModifierTypeEnum } | null, depositRecords: { nodes: Array<
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
    > } };

/**
 * The whole quote as one flat type, with the fields of the header, actions, contact methods,
 * details and requested changes merged into it, so a value can be passed on to code that takes
 * those smaller types. The author of a note needs care: createdBy may be null, may have `name`,
 * may have `fullName`, or may have neither, and there is no __typename to switch on. Test with
 * `"name" in createdBy` and then `"fullName" in createdBy`, and keep a fallback. `notes` is itself
 * optional, and its totalCount is a separate field from the length of `nodes`.
 */
export type QuoteViewFragment = { id: string, quoteNumber: string, title: string | null, contractDisclaimer: string | null, quoteStatus: QuoteStatusTypeEnum, previewUrl: string | null, createdAt: string, portelloViewedAt: string | null, transitionedAt: string | null, message: string | null, updatedAt: string, notes?: { totalCount: number, nodes: Array<
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      | { id: string, createdAt: string, message: string, createdBy:
          | { name: string }
          | { fullName: string }
          | Record<PropertyKey, never>
         | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
    > }, client: { id: string, name: string, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }> }, property: { id: string } | null, salesperson: { id: string, name: { full: string } } | null, choiceSets: { nodes: Array<{ id: string, selectedOption: { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null } | null }> }, clientViewOptions: { showLineItemTotalCosts: boolean, showLineItemUnitCosts: boolean, showLineItemQty: boolean, showTotals: boolean } | null, paymentSettings?: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, mandatoryPaymentMethodOnFile: boolean } | null, signature: { id: string } | null, amounts?: { total: number, outstandingDepositAmount: number, depositAmount: number, subtotal: number, discountAmount: number, taxAmount: number }, deposit?: { rate: number, type: CostModifierTypeEnum } | null, customFields: Array<
    | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
    | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
        | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
       }
  >, requestedChanges: { nodes: Array<{ id: string, comment: string, createdAt: string }> }, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null, depositRecords: { nodes: Array<
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
    > }, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, discount?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null };

/**
 * The variables that the quote query takes. `Exact` maps each key to its own type and keeps the
 * optional marks, so the four permission flags must be passed as real booleans, and leaving one
 * out is a compile error. The caller therefore has to know the user's permissions before it runs
 * the query. Apollo Client treats a different set of variables as a different request: if a flag
 * changes from false to true after the first render, the hook looks up or fetches the result
 * again, so settle the flags first where that extra request is unwanted.
 */
export type QuoteQueryVariables = Exact<{
  /**
   * Must be a string, so a caller whose id may still be undefined has to wait or skip the query;
   * passing an empty string only to satisfy the type would send a request for it. Having an id
   * does not guarantee a quote: `quote` in QuoteQuery can be null, and that case needs its own
   * handling, apart from loading and errors. The same quote read with other flags has the same id,
   * so its fields can meet in one entry of Apollo's default cache.
   */
  quoteId: string;
  /**
   * A required boolean, so pass false explicitly for a user without the permission. In the result
   * the `notes` key is optional, and TypeScript does not connect it with this flag: even after a
   * check that the flag is true, `quote.notes` still has to be tested. Test the key itself instead
   * of its length, because a missing `notes` means that they were not read, while a totalCount of
   * 0 means that there are none. A screen that mixes these up would say that a quote has no notes
   * when the user merely cannot see them.
   */
  canViewQuoteNotes: boolean;
  /**
   * Required like the other flags, and no more linked to the result by the compiler than they are.
   * The result has optional keys for money at two levels: `amounts`, `deposit`, `discount` and
   * `taxDetails` on the quote, and unitPrice, unitCost and cost on the items. Each needs a check
   * where it is read. Do not replace a missing price with 0, for then an item whose price was not
   * returned looks free; leave the figure out instead. null is also allowed for the item prices
   * and is a different case from a missing key.
   */
  canViewPricing: boolean;
  /**
   * The optional key in the result is `request`, which has three cases: missing when it was not
   * returned, null when the quote has no request, and an object with an id and a nullable title. A
   * link to the request can be built only in the third case, and its label needs a fallback when
   * the title is null. Do not confuse it with requestedChanges, which holds the comments on the
   * quote and is a required key in the result, so it is not absent in the same way.
   */
  canViewRequests: boolean;
  /**
   * In the result, `jobs` is optional, and inside it each job has an optional, nullable `total`.
   * Reading a job's total therefore takes two checks, one for the list and one for the figure, and
   * a job can be present with no total at all. When `jobs` is there, `nodes` is an array that may
   * be empty, so an empty list and a missing key remain distinct. jobNumber is a number while
   * quoteNumber is a string, which matters when the two are compared, sorted or formatted by
   * shared code.
   */
  canViewJobs: boolean;
  /**
   * The one variable that may be left out. Omitting it and passing null are not the same for
   * GraphQL: an undefined value is dropped when the request is turned into JSON, so a default
   * declared in the query would apply, whereas null is sent and overrides such a default. Leave
   * the key out, rather than setting null, when no choice is intended. The flag does not change
   * the type of the result: lineItems has the same shape with true, false or no value, so code
   * that reads the items cannot tell from them which variant was requested.
   */
  approvedLineItems?: boolean | null | undefined;
}>;


/**
 * The result of the quote query. `quote` is nullable and must be checked before use; after that
 * check its value has the shape of QuoteViewFragment and can be passed to code that takes that
 * type, with no cast. The fields are written out in full here, so a component can read data that
 * was selected only for another component, and removing a field from one fragment may break a
 * reader elsewhere. Compile after such a change to find those readers. Treat the object as
 * read-only, because Apollo Client shares results from its cache.
 */
export type QuoteQuery = { quote: { id: string, quoteNumber: string, title: string | null, contractDisclaimer: string | null, quoteStatus: QuoteStatusTypeEnum, previewUrl: string | null, createdAt: string, portelloViewedAt: string | null, transitionedAt: string | null, message: string | null, updatedAt: string, notes?: { totalCount: number, nodes: Array<
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
        | { id: string, createdAt: string, message: string, createdBy:
            | { name: string }
            | { fullName: string }
            | Record<PropertyKey, never>
           | null, linkedTo: { requests: boolean, quotes: boolean, jobs: boolean, invoices: boolean }, fileAttachments: { nodes: Array<{ id: string, url: string, thumbnailUrl: string | null, fileName: string, fileSize: number, contentType: string }> } }
      > }, client: { id: string, name: string, isCompany: boolean, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }> }, property: { id: string } | null, salesperson: { id: string, name: { full: string } } | null, choiceSets: { nodes: Array<{ id: string, selectedOption: { id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null } | null }> }, clientViewOptions: { showLineItemTotalCosts: boolean, showLineItemUnitCosts: boolean, showLineItemQty: boolean, showTotals: boolean } | null, paymentSettings?: { allowPortelloAchPayments: boolean, allowPortelloCreditCardPayments: boolean, mandatoryPaymentMethodOnFile: boolean } | null, signature: { id: string } | null, amounts?: { total: number, outstandingDepositAmount: number, depositAmount: number, subtotal: number, discountAmount: number, taxAmount: number }, deposit?: { rate: number, type: CostModifierTypeEnum } | null, customFields: Array<
      | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
         }
    >, requestedChanges: { nodes: Array<{ id: string, comment: string, createdAt: string }> }, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null, depositRecords: { nodes: Array<
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
        | { id: string, adjustmentType: PaymentRecordAdjustmentType, amount: number, entryDate: string, briskoPaymentTransactionStatus: BriskoPaymentTransactionStatus | null, refunds: { nodes: Array<{ id: string, amount: number }> } }
      > }, lineItems: { nodes: Array<{ unitCost?: number | null, optional: boolean, recommended: boolean, textOnly: boolean, id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, cost?: number | null, category: ProductsAndServicesCategory, taxable: boolean, image: { fileName: string, contentType: string, fileSize: number, url: string, thumbnailUrl: string | null, s3Key: string } | null }> }, request?: { id: string, title: string | null } | null, jobs?: { nodes: Array<{ id: string, jobNumber: number, jobStatus: JobStatusTypeEnum, title: string | null, total?: number | null }> }, discount?: { rate: number, type: CostModifierTypeEnum } | null, taxDetails?: { totalTaxAmount: number, totalTaxRate: { tax: number, id: string, name: string } | null } | null, progressInvoicingSchedule: { id: string, mode: string, scheduledInvoices: { nodes: Array<{ id: string, amount: number, description: string | null, ratio: number | null, isDeposit: boolean }> } } | null } | null };

/**
 * Binds the result and variables types to one document type. A query hook that is given a document
 * of this type infers both, so callers get `data.quote` typed and a missing quoteId or flag is
 * reported at the call, without type arguments written by hand. Writing them by hand would allow a
 * pair that does not belong together. This is a type alias and leaves no JavaScript behind, so it
 * can annotate a document but cannot be passed to a hook itself. The typing is a promise about the
 * response, not a check of it at run time.
 */
export type QuoteDocument = TypedDocumentNode<QuoteQuery, QuoteQueryVariables>;
