/** Runs one of the few SQL statements of Expo's key-value store, and returns the rows of its result. */
function runStatement(statement, values, [key, value]) {
	if (statement.startsWith("SELECT value")) return values.has(key) ? [[values.get(key)]] : [];
	if (statement.startsWith("SELECT key")) return [...values.keys()].map((name) => [name]);
	if (statement.startsWith("INSERT")) values.set(key, value);
	if (statement.startsWith("DELETE")) values.delete(key);
	return [];
}

/** Simulates the SQLite module, on which the key-value store is built. The store's content is `storedValues`, a Map. */
export function createKeyValueStore(storedValues) {
	class NativeDatabase {
		constructor(path) {
			// Only this file is the key-value store. The offline queues use files of their own, which start empty.
			const isKeyValueStore = path.endsWith("/ExpoSQLiteStorage");
			this.values = isKeyValueStore ? storedValues : new Map();
		}
		initSync() {}
		execSync() {}
		prepareSync(nativeStatement, sql) {
			nativeStatement.sql = sql;
		}
	}
	class NativeStatement {
		runSync({ values }, parameters) {
			this.rows = runStatement(this.sql, values, Object.values(parameters));
			return { lastInsertRowId: 0, changes: 0, firstRowValues: this.rows.shift() ?? [] };
		}
		stepSync = () => this.rows.shift() ?? null;
		getAllSync = () => this.rows.splice(0);
		/** The one column that a statement such as "SELECT value FROM …" reads. */
		getColumnNamesSync = () => this.sql.match(/^\w+ (\w+)/).slice(1);
		resetSync() {}
		finalizeSync() {}
	}
	return { defaultDatabaseDirectory: "/", NativeDatabase, NativeStatement };
}
