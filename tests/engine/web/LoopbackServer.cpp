/*
 * Listens on a loopback TCP port and answers one connection at a time on a thread of its own. The
 * constructor binds the port before it starts that thread, which reads a request, records it under
 * the lock, asks the reply function and writes what that returns. A connection carries one request
 * and is then closed, or is left open and unanswered until the destructor has joined the thread.
 */
#include "engine/web/LoopbackServer.h"

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <stdexcept>

namespace engine::web {
namespace {

// Up to the end of the body that the head announces.
std::string ReceiveRequest(int caller) {
  std::string request;
  char part[4096];
  while (true) {
    // The 4 is the blank line: with end at 100 and a length of 6, the request is whole at 110
    // bytes. A length found beyond the head belongs to the body, and npos is greater than end too,
    // so both mean no body.
    if (const auto end = request.find("\r\n\r\n"); end != request.npos) {
      const auto length = request.find("Content-Length: ");
      const std::size_t body = length < end ? std::stoul(request.substr(length + 16)) : 0;
      if (request.size() >= end + 4 + body) return request;
    }
    const auto read = ::recv(caller, part, sizeof part, 0);
    // The caller closed or the read failed, so the result may be cut short or empty.
    if (read <= 0) return request;
    request.append(part, read);
  }
}

}  // namespace

LoopbackServer::LoopbackServer(Reply reply, int port)
    : _reply(std::move(reply)), _socket(::socket(AF_INET, SOCK_STREAM, 0)) {
  sockaddr_in address{};
  address.sin_family = AF_INET;
  address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
  address.sin_port = htons(static_cast<std::uint16_t>(port));
  // Lets a later server bind the same port while old connections still linger in the system.
  const int again = 1;
  ::setsockopt(_socket, SOL_SOCKET, SO_REUSEADDR, &again, sizeof again);
  socklen_t size = sizeof address;
  auto* plain = reinterpret_cast<sockaddr*>(&address);
  // Once listen succeeds, callers queue up even before the thread accepts them. With port 0 the
  // real number is known only through getsockname.
  if (::bind(_socket, plain, size) != 0 || ::listen(_socket, 16) != 0 ||
      ::getsockname(_socket, plain, &size) != 0)
    throw std::runtime_error("no port for the test's server");
  _port = ntohs(address.sin_port);
  _thread = std::thread([this] { Serve(); });
}

// The shutdown wakes the blocked accept with an error, which ends Serve. Only after the join is it
// sure that the thread uses neither the socket nor _waiting.
LoopbackServer::~LoopbackServer() {
  ::shutdown(_socket, SHUT_RDWR);
  _thread.join();
  ::close(_socket);
  for (const int caller : _waiting) ::close(caller);
}

void LoopbackServer::Serve() {
  for (int caller; (caller = ::accept(_socket, nullptr, nullptr)) >= 0;) {
    const std::string request = ReceiveRequest(caller);
    {
      const std::lock_guard lock(_lock);
      _requests.push_back(request);
    }
    // The request is recorded first, so whoever has an answer also finds its request in Requests.
    const std::string answer = _reply(request);
    if (answer.empty()) {
      _waiting.push_back(caller);
      continue;
    }
    for (std::size_t sent = 0; sent < answer.size();) {
      // One send may take just a part. MSG_NOSIGNAL turns a closed connection into an error
      // instead of a signal that would end the test program.
      const auto written = ::send(caller, answer.data() + sent, answer.size() - sent, MSG_NOSIGNAL);
      if (written <= 0) break;
      sent += written;
    }
    ::close(caller);
  }
}

std::string LoopbackServer::Address(const std::string& path) const {
  return "http://127.0.0.1:" + std::to_string(_port) + path;
}

std::vector<std::string> LoopbackServer::Requests() {
  const std::lock_guard lock(_lock);
  return _requests;
}

// Extra headers must each end in a line break, since the blank line follows them directly.
std::string LoopbackServer::Page(const std::string& status, const std::string& body,
                                 const std::string& headers) {
  return "HTTP/1.1 " + status + "\r\nConnection: close\r\nContent-Length: " + std::to_string(body.size()) +
         "\r\n" + headers + "\r\n" + body;
}

}  // namespace engine::web
