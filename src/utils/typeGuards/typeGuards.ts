import { ApolloClient } from "@apollo/client";

type Guard<T> = (value: unknown) => value is T;

/** Also true for arrays and dates. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
	typeof value === "object" && value !== null;

export const isArray = (value: unknown): value is unknown[] => Array.isArray(value);

export const makeIsArrayOf =
	<T>(guard: Guard<T>): Guard<T[]> =>
	(value): value is T[] =>
		isArray(value) && value.every(guard);

export const makeIsNonEmptyArrayOf =
	<T>(guard: Guard<T>): Guard<[T, ...T[]]> =>
	(value): value is [T, ...T[]] =>
		isArray(value) && value.length > 0 && value.every(guard);

export const isApolloClient = (value: unknown): value is ApolloClient =>
	value instanceof ApolloClient;

/** Tells the type checker that a record of the service has a type name. Does nothing at runtime. */
export function assertHasTypename<T>(_value: T): asserts _value is T & { __typename: string } {}
