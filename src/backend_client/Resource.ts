import type { Endpoint } from './endpoints/endpoint';
import { Request } from './Request';
import type { SDKBase } from './SDKBase';

/** One area of the API, bound to the client. */
export class Resource {
  constructor(readonly api: SDKBase) {}
}

type AreaTable = Readonly<Record<string, Endpoint>>;

/** The methods that call the area's endpoints. */
type Methods<Table extends AreaTable> = { [Name in keyof Table]: NonNullable<Table[Name]['call']> };

/** A `Resource` with one method for each endpoint of the area's table. */
export const resourceOf = <Table extends AreaTable>(table: Table): new (api: SDKBase) => Resource & Methods<Table> => {
  class Area extends Resource {}
  for (const [name, endpoint] of Object.entries(table)) {
    const method = async function (this: Resource, argument?: Readonly<Record<string, unknown>>): Promise<unknown> {
      if (!argument && endpoint.argument === 'required') throw new TypeError(`${name} needs an argument`);
      return new Request(endpoint, argument ?? {}).send(this.api);
    };
    Object.defineProperty(Area.prototype, name, { value: method });
  }
  return Area as unknown as new (api: SDKBase) => Resource & Methods<Table>;
};
