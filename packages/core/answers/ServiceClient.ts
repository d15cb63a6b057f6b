import * as v from 'valibot';
import { ApiClientBase } from '#api/ApiClientBase.ts';
import { getAccessToken } from '#api/getAccessToken.ts';
import type { RequestWrapperOptions } from '#api/RequestWrapperOptions.ts';
import { ErrorHub } from '#errors/ErrorHub.ts';
import { ErrorTopic } from '#errors/ErrorTopic.ts';
import { Logger } from '#logging/Logger.ts';
import type { UserRootState } from '#state/CoreRootState.ts';
import type { Operation } from './createOperations.ts';
import { describeIssues } from './issues.ts';

type Call<Reply extends v.GenericSchema<unknown, unknown>> = Omit<RequestWrapperOptions, 'operationConfig'> & {
  operation: Operation<Reply>;
};

/** The base of a flow's service, which knows the form of each answer. */
export class ServiceClient<State extends UserRootState = UserRootState> extends ApiClientBase<State> {
  /** Answers what the service said, checked; an answer of another form fails as the call itself does. */
  protected async call<Reply extends v.GenericSchema<unknown, unknown>>({ operation, ...request }: Call<Reply>) {
    const answer = await this.requestWrapper({ ...request, operationConfig: operation });
    const { typed, output, issues = [] } = v.safeParse(operation.reply, answer);
    if (typed && issues.length === 0) return output;

    const record = { name: operation.url, message: describeIssues(issues) };
    console.log('An answer has another form', record);
    if (typed) {
      Logger.logError('ServiceClient', 'Items left out', record);
      return output;
    }
    const failure = new TypeError(`The answer has another form: ${record.message}`);
    if (request.skipError || this.handleError(failure)) Logger.logError('ServiceClient', 'Silent Error', record);
    else ErrorHub.postError(ErrorTopic.FATAL, record, failure);
    throw failure;
  }

  protected getAccessToken(service: string): Promise<string | undefined> {
    return getAccessToken(service, this._store);
  }
}
