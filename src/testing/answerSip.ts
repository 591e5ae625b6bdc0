/** The answers of a SIP server to the request, one for each status line, such as "486 Busy Here". */
export function answerSip(request: string, statuses: string[]) {
  const head = request.match(/^(Via|From|To|Call-ID|CSeq|Contact):.*/gm)!.join('\r\n');
  const tagged = head.replace(/^(To:(?!.*tag=).*)$/m, '$1;tag=played');
  return statuses.map(
    (status) =>
      `SIP/2.0 ${status}\r\n${tagged}\r\nContent-Type: application/sdp\r\nContent-Length: 3\r\n\r\nv=0`,
  );
}
