import axios, { isAxiosError } from "axios";
import type { z } from "zod";

import { getBuildVariable } from "@/common/buildVariables";
import { isRecord } from "@/common/isRecord";

import { timeLimit } from "../../clients/timeLimit";
import { parseWithSchema } from "../../typed-client/parseWithSchema";
import { IdentityPoolError } from "./IdentityPoolError";

/** From here on a status says that the pool has failed, not that it refuses. */
const FIRST_SERVER_ERROR = 500;

interface PoolRequest<Answer extends z.ZodType> {
  poolId: string;
  operation: string;
  body: object;
  answer: Answer;
}

/** A build may name an address of its own; every other reaches the pool in the region that its id begins with. */
export function getPoolAddress(poolId: string): string {
  const [region] = poolId.split("_");
  return getBuildVariable("IDENTITY_POOL_URL") || `https://cognito-idp.${region}.amazonaws.com/`;
}

export async function sendPoolRequest<Answer extends z.ZodType>({
  poolId,
  operation,
  body,
  answer,
}: PoolRequest<Answer>): Promise<z.output<Answer>> {
  try {
    const { data } = await axios.create().post(getPoolAddress(poolId), JSON.stringify(body), {
      headers: {
        "Content-Type": "application/x-amz-json-1.1",
        "X-Amz-Target": `AWSCognitoIdentityProviderService.${operation}`,
      },
      ...timeLimit,
    });
    return parseWithSchema(
      answer,
      data,
      `answer of the identity pool to ${operation}`,
    ) as z.output<Answer>;
  } catch (error) {
    const response = isAxiosError(error) ? error.response : undefined;
    if (!response || response.status >= FIRST_SERVER_ERROR) throw error;
    throw new IdentityPoolError(getRefusalCode(response.data) ?? String(response.status));
  }
}

/** The code may follow a namespace and "#". */
function getRefusalCode(body: unknown): string | undefined {
  const type = isRecord(body) ? body.__type : undefined;
  return typeof type === "string" ? type.split("#").pop() : undefined;
}
