/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * An area-valued field as the CustomField fragment returns it. Null can occur at two levels:
 * valueArea itself may be null, or it may be present with a missing side, as in { length: 3,
 * width: null }. Code that multiplies the sides has to check both levels, since 3 * null is 0 in
 * JavaScript and would pass for a real area. The six customFieldConfiguration alternatives have
 * identical fields and no __typename, so they read as one shape and can't be told apart.
 */
export type CustomField_CustomFieldArea_Fragment = { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, valueArea: { length: number | null, width: number | null } | null, customFieldConfiguration:
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
   };

/**
 * The value is a plain string, not an index or an id, so it can only be matched with
 * dropdownOptions by its text. The type doesn't tie the two together: valueDropdown 'C' beside
 * dropdownOptions ['A', 'B'] compiles, so a select control has to cope with a value that is not in
 * its list. The value may be null, whereas dropdownOptions is always an array, though the type
 * allows an empty one.
 */
export type CustomField_CustomFieldDropdown_Fragment = { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
   };

/**
 * A link can be absent as a whole, when valueLink is null, or be incomplete, because text and url
 * are nullable independently. With { text: 'Manual', url: null } there is a caption but nothing to
 * open, and with a null text the url is the only thing left to display. Check url before rendering
 * an anchor, not just valueLink. Both are ordinary strings to the compiler, which doesn't check
 * that url is well formed.
 */
export type CustomField_CustomFieldLink_Fragment = { __typename: 'CustomFieldLink', id: string, label: string, valueLink: { text: string | null, url: string | null } | null, customFieldConfiguration:
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
   };

/**
 * Zero is a real value here and differs from null, so test valueNumeric === null rather than its
 * truthiness; otherwise a stored 0 would look like an empty field. The unit is nullable on its
 * own, so 12 may come with 'kg' or with no unit, and string building has to allow for that. Area
 * fields have a unit too, so the presence of that key doesn't identify a numeric field; __typename
 * does.
 */
export type CustomField_CustomFieldNumeric_Fragment = { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
   };

/**
 * The type keeps null and the empty string apart, although both are falsy. Using valueText ??
 * 'none' leaves '' as it is, while valueText || 'none' replaces it, so choose the operator on
 * purpose. Whether the text may be edited isn't stated on the field itself: readOnly and archived
 * sit one level down in customFieldConfiguration, which is non-null and can be read without a
 * guard.
 */
export type CustomField_CustomFieldText_Fragment = { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
   };

/**
 * There are three states: true, false and null. A check such as !valueTrueFalse merges false with
 * null, so compare with === null where an unanswered field must differ from an explicit no. The
 * same care applies when the value is copied into a form: Boolean(null) gives false, and saving
 * that back would turn a missing value into a definite one.
 */
export type CustomField_CustomFieldTrueFalse_Fragment = { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
    | { id: string, sortOrder: number, readOnly: boolean, archived: boolean, app: { id: string, name: string, logoUrl: string | null } | null }
   };

/**
 * One custom field of whichever kind, discriminated by __typename. The id, label and
 * customFieldConfiguration can be read directly, but a value key needs narrowing first: after a
 * check for 'CustomFieldNumeric', valueNumeric is number | null, and without it the access doesn't
 * compile. A switch over the six names can be made exhaustive with a never default, so a seventh
 * member added here shows up as a compile error. To order fields, compare
 * customFieldConfiguration.sortOrder, since an array of this type says nothing about its order.
 */
export type CustomFieldFragment =
  | CustomField_CustomFieldArea_Fragment
  | CustomField_CustomFieldDropdown_Fragment
  | CustomField_CustomFieldLink_Fragment
  | CustomField_CustomFieldNumeric_Fragment
  | CustomField_CustomFieldText_Fragment
  | CustomField_CustomFieldTrueFalse_Fragment
;

/**
 * The area variant with defaults data. The CustomFieldObjectDefaults fragment spreads CustomField
 * and selects customFieldConfiguration a second time; GraphQL merges the two selections, so there
 * is a single configuration object that holds the usual fields plus transferedFrom. The id that
 * both selections name appears once. The six configurations, each with six transferedFrom shapes,
 * make 36 combinations that all look the same, so handle them as one. The checks for a null
 * valueArea and null sides are needed here as well.
 */
export type CustomFieldObjectDefaults_CustomFieldArea_Fragment = { __typename: 'CustomFieldArea', unit: string | null, id: string, label: string, customFieldConfiguration:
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
  , valueArea: { length: number | null, width: number | null } | null };

/**
 * The dropdown variant with defaults data. Its transferedFrom is null or an object with nothing
 * but an id, so the transferred value isn't found there: valueDropdown on the field itself is the
 * value to read. Use field.customFieldConfiguration.transferedFrom?.id, because reading id
 * directly fails when it is null. The options listed are those of this field, and the type doesn't
 * promise that valueDropdown is one of them.
 */
export type CustomFieldObjectDefaults_CustomFieldDropdown_Fragment = { __typename: 'CustomFieldDropdown', valueDropdown: string | null, dropdownOptions: Array<string>, id: string, label: string, customFieldConfiguration:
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
   };

/**
 * The link variant with defaults data. It has all the fields of
 * CustomField_CustomFieldLink_Fragment and more, so by structural typing it can be passed to code
 * written for the plain variant. The reverse doesn't compile, because transferedFrom is a required
 * key there, even though its value may be null. An object built by hand therefore has to set
 * transferedFrom: null explicitly instead of omitting it.
 */
export type CustomFieldObjectDefaults_CustomFieldLink_Fragment = { __typename: 'CustomFieldLink', id: string, label: string, customFieldConfiguration:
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
  , valueLink: { text: string | null, url: string | null } | null };

/**
 * The numeric variant with defaults data. A default of 0 must survive being copied into a new
 * record, so valueNumeric ?? fallback is right where valueNumeric || fallback would lose it: with
 * 0 and a fallback of 5, the first gives 0 and the second 5. A non-null transferedFrom says
 * nothing about the value, which can still be null, so the two need separate checks.
 */
export type CustomFieldObjectDefaults_CustomFieldNumeric_Fragment = { __typename: 'CustomFieldNumeric', valueNumeric: number | null, unit: string | null, id: string, label: string, customFieldConfiguration:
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
   };

/**
 * The text variant with defaults data. Two ids lie close together and are easily confused:
 * customFieldConfiguration.id belongs to this field's own configuration, while
 * customFieldConfiguration.transferedFrom.id belongs to the source it points to. The field has a
 * third id at its top level. To link a field with its source, look up the transferedFrom id, not
 * either of the others. No label comes with the source, so a name for it has to be found
 * elsewhere.
 */
export type CustomFieldObjectDefaults_CustomFieldText_Fragment = { __typename: 'CustomFieldText', valueText: string | null, id: string, label: string, customFieldConfiguration:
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
   };

/**
 * The true-or-false variant with defaults data. All three states of valueTrueFalse can arrive as a
 * default, so false isn't the same as having no default, and a truthiness test would drop it. The
 * app object in the configuration is nullable separately from transferedFrom, and its logoUrl is
 * nullable again inside it. A badge that shows the app therefore needs a check for app and another
 * for the logo, whatever transferedFrom holds.
 */
export type CustomFieldObjectDefaults_CustomFieldTrueFalse_Fragment = { __typename: 'CustomFieldTrueFalse', valueTrueFalse: boolean | null, id: string, label: string, customFieldConfiguration:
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
   };

/**
 * The counterpart of CustomFieldFragment for records that carry defaults, narrowed by __typename
 * in the same way. Each member matches the plain member of the same name and adds only
 * transferedFrom, so an array of these can go to a function that takes CustomFieldFragment values.
 * Inside such a function transferedFrom is no longer visible to the compiler, so read it
 * beforehand. The two unions have to stay in step: a kind added to one but not the other would
 * break that assignability or leave its defaults untyped.
 */
export type CustomFieldObjectDefaultsFragment =
  | CustomFieldObjectDefaults_CustomFieldArea_Fragment
  | CustomFieldObjectDefaults_CustomFieldDropdown_Fragment
  | CustomFieldObjectDefaults_CustomFieldLink_Fragment
  | CustomFieldObjectDefaults_CustomFieldNumeric_Fragment
  | CustomFieldObjectDefaults_CustomFieldText_Fragment
  | CustomFieldObjectDefaults_CustomFieldTrueFalse_Fragment
;
