/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * An operation without inputs is modelled as an index signature whose values are never. Exact
 * copies that signature unchanged, so an empty object fits, while something like { limit: 10 } is
 * rejected because a number cannot be assigned to never. If the operation gains a variable, this
 * alias has to list it by name; until then the type checker refuses any attempt to pass one.
 */
export type JobsCountQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Carries a bare total and no nodes, so a consumer can show or compare the number of jobs but
 * cannot read an individual job from this result. Neither jobs nor totalCount admits null, which
 * means an account without jobs is expressed as { jobs: { totalCount: 0 } }. Test for zero by
 * value: a truthiness check on totalCount would treat a loaded zero the same as a result that has
 * not arrived.
 */
export type JobsCountQuery = { jobs: { totalCount: number } };

/**
 * Structurally the same empty shape as the variables of the jobs count, so the type checker treats
 * the two as interchangeable. Having a separate alias still matters: when one operation gains an
 * input, only its own alias changes and callers of the other are unaffected. Neither count can be
 * filtered from the caller's side, because no status, date or client argument is accepted here.
 */
export type InvoicesAndQuotesCountQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Both totals come back as sibling keys of one result, so a consumer gets them together and needs
 * no second request to combine them. They stay separate numbers: with { invoices: { totalCount: 3
 * }, quotes: { totalCount: 5 } } a caller wanting a joint figure must add them itself to reach 8.
 * Neither branch is nullable, so zero is the only way this shape expresses that there are none of
 * a kind.
 */
export type InvoicesAndQuotesCountQuery = { invoices: { totalCount: number }, quotes: { totalCount: number } };

/**
 * No account id can be supplied, so the caller has no say through variables in which account the
 * settings describe. Code that switches between accounts therefore cannot rely on a changed
 * variable to trigger a new fetch or to keep the two results apart, since every execution looks
 * the same from the variables' point of view.
 */
export type AccountArrivalWindowSettingsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The account is always present in this shape, but arrivalWindowSettings may be null, so it needs
 * a check before centered, defaultDuration or showOnboarding is read. Once the object exists, all
 * its fields are filled: a false flag is a real value and not a missing one. Both levels select an
 * id, which Apollo's normalized cache uses by default to identify an entity, so dropping one from
 * the selection can change how updates reach this data. The type gives no unit for
 * defaultDuration.
 */
export type AccountArrivalWindowSettingsQuery = { account: { id: string, arrivalWindowSettings: { centered: boolean, defaultDuration: number, id: string, showOnboarding: boolean } | null } };

/**
 * Neither a page size nor a cursor can be passed, so callers cannot ask for a further slice of
 * templates through variables. Any searching or narrowing by name has to happen on the returned
 * nodes. Adding paging would mean changing this alias together with the result type, which at
 * present has no field that describes a page.
 */
export type QuoteTemplatesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each node has just enough to fill a picker: name to display and id to refer back to the chosen
 * template. Key on id, because nothing in the type promises that names are unique. There is no
 * totalCount or pageInfo, so the result cannot tell a consumer whether the list is complete.
 * Having no templates shows up as an empty nodes array, not as null.
 */
export type QuoteTemplatesQuery = { quoteTemplates: { nodes: Array<{ id: string, name: string }> } };

/**
 * A particular form cannot be requested by id, because no input is accepted. The result instead
 * holds a list of forms, and a consumer that needs one must pick it from that list by id or name.
 * The whole nested structure is thus the unit of fetching, including sections and items belonging
 * to forms the caller may not use.
 */
export type RequestSettingsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Nests settings, forms, sections and then inputs, which sit either directly in a section's items
 * or one level deeper in itemGroups; code that walks only items misses grouped inputs. Narrow on
 * __typename before reading an answer, since its key varies: answer for FormTextInput and
 * FormMultipleChoice, dateAnswer, numberAnswer, autocompleteAnswer, signature or attachments for
 * the others. The outer requestSettings may be null. Items and groups report hasNextPage but no
 * cursor, so a truncated list can be noticed but not continued from this data. Siblings carry
 * sortOrder, so order by it instead of relying on array position.
 */
export type RequestSettingsQuery = { requestSettings: { id: string, forms: { nodes: Array<{ id: string, name: string, sections: { nodes: Array<{ key: string, label: string | null, sortOrder: number, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
              > }, itemGroups: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<{ key: string, label: string | null, sortOrder: number, style: { answerSeparators: Array<string> | null, hideLabelOnEdit: boolean | null } | null, items: { totalCount: number, pageInfo: { hasPreviousPage: boolean, hasNextPage: boolean }, nodes: Array<
                    | { __typename: 'FormAttachmentsInput', key: string, attachmentLimit: number | null, label: string | null, sortOrder: number, type: string, isRequired: boolean, attachments: { totalCount: number, nodes: Array<{ id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormAutocompleteInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, autocompleteAnswer: string | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormDateInput', dateAnswer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormMultipleChoice', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, options: { nodes: Array<{ label: string, value: string }> }, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormNumber', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, numberAnswer: number | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormSignatureInput', key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, signature: { id: string, file: { key: string, fileName: string, contentType: string, fileSize: number, thumbnailUrl: string | null, url: string } } | null, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                    | { __typename: 'FormTextInput', answer: string | null, key: string, label: string | null, sortOrder: number, type: string, isRequired: boolean, mappings: Array<{ objectName: string, fieldName: string }>, style: { inline: boolean | null, answerFormat: string | null, hideLabelOnEdit: boolean | null } | null, reportableAnswer: { value: string | null } | null }
                  > } }> } }> } }> } } | null };

/**
 * Describes one user as a component would receive it, apart from any query. The shape is identical
 * to an element of users.nodes in ExpenseCreateInitialDataQuery, so such an element can be passed
 * wherever this type is expected. That query spells the fields out again instead of referring to
 * this alias, so a field added here must also appear there, or passing a node along stops type
 * checking. Note that the name is nested: read name.full, not name.
 */
export type ReimbursableUserFragment = { id: string, name: { full: string } };

/**
 * Unlike the other variable types here, this one has a named, required key. An empty object is
 * therefore a type error, and the caller must know the permission value before it can build the
 * variables. A component that loads permissions asynchronously should hold the query back until
 * the answer is known, because the type leaves no room for an undecided state.
 */
export type ExpenseCreateInitialDataQueryVariables = Exact<{
  /**
   * Takes strictly true or false; null and undefined are both refused under strict null checking.
   * A permission lookup that may yield undefined has to be resolved to a boolean first. The flag
   * is an ordinary value supplied by the client, so it shapes what is asked for and does not by
   * itself grant access to anything.
   */
  canManageExpenses: boolean;
}>;


/**
 * Here users is optional, not nullable: the key itself can be absent, which is how a GraphQL
 * response looks when a field's selection is skipped. Consumers need to keep two cases apart. An
 * empty object means no user list was delivered, whereas { users: { nodes: [] } } means a list was
 * delivered and holds nobody. Reading data.users.nodes without a guard fails in the first case, so
 * use optional chaining with a fallback such as an empty array.
 */
export type ExpenseCreateInitialDataQuery = { users?: { nodes: Array<{ id: string, name: { full: string } }> } };

/**
 * Accepts no search text or paging input, so a caller cannot narrow the codes on the server
 * through variables. Filtering as a user types must work on the nodes already received and needs
 * no further request. Since the variables never differ, remounting a component asks for the same
 * thing again and can be answered from Apollo's cache under its default fetch policy.
 */
export type AccountingCodesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Keeps the identifier and the readable code apart: id is what identifies a record, and code is
 * the text to show. Both are plain strings, so the type checker will not notice if they are
 * swapped when an option list is built. No description comes with a code and no paging data comes
 * with the list, so neither can be displayed from this result. An empty nodes array stands for no
 * codes at all.
 */
export type AccountingCodesQuery = { accountingCodes: { nodes: Array<{ id: string, code: string }> } };

/**
 * No client id is accepted, so the caller cannot point this operation at a chosen client; what
 * comes back is a set of field definitions with their values, not a record the caller selected.
 * Code that needs the fields of a specific existing client has to use a different operation
 * instead of trying to pass an id here, which the never-valued signature would reject.
 */
export type BlankClientQueryQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The root key is itself called data, so through Apollo, whose result also has a data property,
 * the fields sit at result.data.data. Custom fields appear twice, on the root and inside each
 * element of properties, with the same six variants. Narrow on __typename to reach the value:
 * valueArea, valueDropdown, valueLink, valueNumeric, valueText or valueTrueFalse. Each may be
 * null, so for valueTrueFalse null and false are different states. The repeated
 * customFieldConfiguration and transferedFrom members are identical and carry no __typename, so
 * they cannot be told apart, but their fields can be read without narrowing.
 */
export type BlankClientQueryQuery = { data: { customFields: Array<
      | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueArea: { length: number | null, width: number | null } | null }
      | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldLink', id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
        , valueLink: { text: string | null, url: string | null } | null }
      | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
      | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
          | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
              | { id: string }
             | null, app: { id: string, name: string, logoUrl: string | null } | null }
         }
    >, properties: Array<{ customFields: Array<
        | { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
          , valueArea: { length: number | null, width: number | null } | null }
        | { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldLink', id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
          , valueLink: { text: string | null, url: string | null } | null }
        | { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
           }
        | { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
            | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, transferedFrom:
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
                | { id: string }
               | null, app: { id: string, name: string, logoUrl: string | null } | null }
           }
      > }> } };

/**
 * Ties the result and variable shapes to a GraphQL document, so Apollo can infer both when a
 * constant annotated with this type is passed to a hook or to the client. Being a type alias it
 * disappears at runtime and cannot be passed as the query itself; the actual document has to come
 * from elsewhere. The result goes first and the variables second; reversing them would type the
 * returned data as an object whose every property is never.
 */
export type JobsCountDocument = TypedDocumentNode<JobsCountQuery, JobsCountQueryVariables>;
/**
 * Annotating the query constant with this type gives data.invoices.totalCount and
 * data.quotes.totalCount as numbers without casts at the call site. The pairing is a compile-time
 * statement only: nothing compares a response with it while the program runs. If the selection in
 * the document loses one of the two branches, the result type has to change with it, or callers
 * would compile and then read from undefined.
 */
export type InvoicesAndQuotesCountDocument = TypedDocumentNode<InvoicesAndQuotesCountQuery, InvoicesAndQuotesCountQueryVariables>;
/**
 * The nullable settings object survives the inference, so under strict null checking a consumer of
 * this document is made to handle account.arrivalWindowSettings being null. Avoid bypassing that
 * with a non-null assertion at the call site. There is also an earlier state to cover: Apollo
 * leaves data undefined until a first result arrives, which is different from loaded data whose
 * settings are null.
 */
export type AccountArrivalWindowSettingsDocument = TypedDocumentNode<AccountArrivalWindowSettingsQuery, AccountArrivalWindowSettingsQueryVariables>;
/**
 * Lets a consumer map over data.quoteTemplates.nodes with id and name already typed as strings.
 * Because both type arguments are given explicitly, neither falls back to the loose defaults of
 * TypedDocumentNode, under which a misspelled field name would go unnoticed. Keep the result and
 * variables from the same operation here: several variable types are structurally equal, so mixing
 * up the second argument would not raise an error.
 */
export type QuoteTemplatesDocument = TypedDocumentNode<QuoteTemplatesQuery, QuoteTemplatesQueryVariables>;
/**
 * Brings the full form tree to the call site, including the __typename literals, so a switch over
 * an item's __typename narrows it to one of the seven input variants. For example, inside the
 * FormNumber case numberAnswer is number or null, and reading dateAnswer there is a compile error.
 * Replacing this annotation with a plain DocumentNode would lose that narrowing. Handle a null
 * requestSettings before descending into forms.
 */
export type RequestSettingsDocument = TypedDocumentNode<RequestSettingsQuery, RequestSettingsQueryVariables>;
/**
 * The one document type here whose variables hold a real input, so a variables object given with
 * it must contain canManageExpenses as a boolean; leaving it out or misspelling it is reported at
 * compile time. The link between that flag and the optional users key is not expressed in the
 * types: even a caller passing true still sees users as possibly undefined and has to guard the
 * access.
 */
export type ExpenseCreateInitialDataDocument = TypedDocumentNode<ExpenseCreateInitialDataQuery, ExpenseCreateInitialDataQueryVariables>;
/**
 * With this annotation an element of data.accountingCodes.nodes is known to have id and code and
 * nothing more, so a component that tries to show another property fails to compile until the
 * selection and AccountingCodesQuery are both extended. Change the two together: widening the type
 * alone would satisfy the checker while the new property stayed undefined at runtime.
 */
export type AccountingCodesDocument = TypedDocumentNode<AccountingCodesQuery, AccountingCodesQueryVariables>;
/**
 * Both arguments share the BlankClientQuery prefix, and the repeated word Query in the first is
 * part of its name, so import it exactly as written. Through this type a hook's data has one
 * further data level before customFields and properties. Destructuring needs care for that reason:
 * renaming the outer one first, for instance to result, leaves result.data.customFields readable
 * and avoids two variables with the same name.
 */
export type BlankClientQueryDocument = TypedDocumentNode<BlankClientQueryQuery, BlankClientQueryQueryVariables>;
