/*
 * Reads the email from an identity token; being `async`, it turns a decoding error into a
 * rejection.
 */
import { jwtDecode } from 'jwt-decode';

export const emailIn = async (idToken: string) => jwtDecode<{ email?: string }>(idToken).email;
